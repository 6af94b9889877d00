import { StyleSheet, View } from 'react-native';
import { SectionHeader, Text } from '@/components';
import { useText } from '@/locales';
import type { HistoryWorkoutItem } from '@/records/history';

/** What the runner has written about the workout. */
export function HistoryNote({ notes }: Pick<HistoryWorkoutItem, 'notes'>) {
  const t = useText('postRun');
  if (!notes) return null;
  return (
    <View>
      <SectionHeader title={t('notes')} />
      <Text selectable style={styles.note}>
        {notes}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ note: { paddingHorizontal: 16 } });
