import { StyleSheet, View } from 'react-native';
import { CellFrame, Icon, IconX, type PaginatedPageProps, Text } from '@/components';
import { useText } from '@/locales';

/** The page that says what is lost with the account. */
export function DeleteAccount(_: PaginatedPageProps) {
  const t = useText('deleteAccount');
  return (
    <View style={styles.page}>
      <Text type="title_S" role="heading" aria-level={2}>
        {t('deleteYourAccount')}
      </Text>
      <Text colorKey="grey75">{t('informationWillBeDeleted')}</Text>
      <CellFrame style={styles.card}>
        <View style={styles.losses}>
          <Text type="text_M_Em">{t('byDeleting')}</Text>
          <View style={styles.loss}>
            <Icon icon={IconX} color="red100" />
            <Text style={styles.text}>{t('willLoseAccess')}</Text>
          </View>
        </View>
      </CellFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 8, paddingVertical: 24, paddingHorizontal: 16 },
  card: { marginTop: 16 },
  losses: { gap: 16, padding: 16 },
  loss: { flexDirection: 'row', gap: 16 },
  text: { flex: 1 },
});
