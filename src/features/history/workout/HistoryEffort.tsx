import { StyleSheet, View } from 'react-native';
import { SectionHeader, Text } from '@/components';
import { useText } from '@/locales';
import type { HistoryWorkoutItem } from '@/records/history';
import { getActivityEffortDetails } from '@/utils/run/getActivityEffortDetails';

/** How the workout felt. */
export function HistoryEffort({ effort }: Pick<HistoryWorkoutItem, 'effort'>) {
  const t = useText('postRun');
  if (typeof effort !== 'number') return null;
  const { name, description } = getActivityEffortDetails(effort);
  return (
    <View>
      <SectionHeader title={t('effort')} />
      <View style={styles.texts}>
        <Text type="text_M_Em">
          <Text type="text_M_Em" colorKey="red100">
            {effort}
          </Text>
          {name && ` – ${t(name)}`}
        </Text>
        <Text colorKey="grey75">{t(description)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ texts: { gap: 4, paddingHorizontal: 16 } });
