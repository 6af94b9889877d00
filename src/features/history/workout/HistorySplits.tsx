import { StyleSheet, View } from 'react-native';
import { SectionHeader } from '@/components';
import { SplitsDashboard } from '@/features/run/SplitsDashboard';
import { useText } from '@/locales';
import type { HistoryWorkoutItem } from '@/records/history';
import { toNum } from '@/utils/numbers';

export function HistorySplits({ splits = [] }: Pick<HistoryWorkoutItem, 'splits'>) {
  const t = useText('postRun');
  if (splits.length === 0) return null;
  return (
    <View>
      <SectionHeader title={t('splits')} />
      <View style={styles.splits}>
        <SplitsDashboard splits={splits.map(({ distance, pace }) => ({ distance, speedMS: toNum(pace) }))} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ splits: { paddingHorizontal: 16 } });
