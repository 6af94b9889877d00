import { StyleSheet, View } from 'react-native';
import {
  CellWrapper,
  ControlListItem,
  ControlListItemTypes,
  type PaginatedPageProps,
  Text,
} from '@/components';
import { DeleteReasons } from '@/constants/support';
import { useText } from '@/locales';

interface DeleteReasonsSelectorProps extends PaginatedPageProps {
  selected: DeleteReasons | undefined;
  onSelect: (reason: DeleteReasons | undefined) => void;
}

export function DeleteReasonsSelector({ selected, onSelect }: DeleteReasonsSelectorProps) {
  const t = useText('deleteAccount');
  return (
    <View style={styles.page}>
      <View style={styles.texts}>
        <Text type="title_S" role="heading" aria-level={2}>
          {t('weWillMissYou')}
        </Text>
        <Text colorKey="grey75">{t('tellUsYourExperience')}</Text>
      </View>
      <View role="radiogroup" aria-label={t('weWillMissYou')}>
        <CellWrapper
          data={Object.values(DeleteReasons)}
          keyExtractor={(reason) => reason}
          renderCell={(reason) => (
            <ControlListItem
              type={ControlListItemTypes.RADIO}
              title={t(reason)}
              isActive={reason === selected}
              onPress={(isActive) => onSelect(isActive ? undefined : reason)}
              testID={`button_deleteReason_${reason}`}
            />
          )}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, paddingVertical: 24 },
  texts: { gap: 8, paddingHorizontal: 16 },
});
