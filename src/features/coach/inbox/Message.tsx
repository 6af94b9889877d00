import { StyleSheet, View } from 'react-native';
import { PressableVibration, RemoteImage, Text } from '@/components';
import { joinLabels } from '@/components/listItems/joinLabels';
import { useText } from '@/locales';
import type { InboxMessage } from '@/records/knowledge';
import { theme } from '@/theme/theme';
import { openMessage } from './openMessage';
import { tellAge } from './tellAge';

export function Message({ message }: { message: InboxMessage }) {
  const t = useText('inbox');
  const { title, imageUrl, sentAt, isRead } = message;
  const isUnread = isRead === false;
  const age = tellAge(sentAt);
  return (
    <PressableVibration
      aria-label={joinLabels(isUnread ? t('unread') : undefined, title, age)}
      testID="button_goToMessage"
      onPress={() => openMessage(message)}
      style={styles.row}
    >
      <RemoteImage source={imageUrl} style={styles.picture} />
      <View style={styles.texts}>
        <Text type="text_M_Em">{title}</Text>
        <Text type="text_S" colorKey="grey75">
          {age}
        </Text>
      </View>
      {isUnread && <View style={styles.dot} />}
    </PressableVibration>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 8, paddingHorizontal: 16 },
  picture: { width: 120, height: 96, borderRadius: 6 },
  texts: { flex: 1, gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.colors.red100 },
});
