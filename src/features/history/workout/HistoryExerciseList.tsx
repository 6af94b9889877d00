import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CollapsibleCell, CollapsibleCellTypes, Row, TDLSeparator, Text } from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { HistoryRun } from '@/records/history';
import { formatHistoryRunMetrics } from '../historyFigures';

/** The runs that a workout was made of. */
export function HistoryExerciseList({ runs }: { runs: readonly HistoryRun[] }) {
  const t = useText('postRun');
  if (runs.length === 0) return null;
  return (
    <CollapsibleCell
      type={CollapsibleCellTypes.ACCORDION}
      initialCollapsed
      label={t('showExercises')}
      expandedLabel={t('hideExercises')}
      style={styles.card}
      testID="button_toggleExercises"
    >
      {runs.map((run, index) => (
        <View key={run.id}>
          {index > 0 && <TDLSeparator mh={16} />}
          <RunFigures run={run} />
        </View>
      ))}
    </CollapsibleCell>
  );
}

function RunFigures({ run }: { run: HistoryRun }) {
  const t = useText('postRun');
  const units = useSelector(selectors.user.getUnitSystem);
  const { trackingTime, distance, elevation, pace } = formatHistoryRunMetrics(run, units);
  return (
    <Row style={styles.run}>
      <Figure name={t('time')} value={trackingTime} width="30%" />
      <Figure name={t('distance')} value={distance} width="26%" />
      <Figure name={t('elevation')} value={elevation} width="27%" />
      <Figure name={t('pace')} value={pace} width="17%" />
    </Row>
  );
}

interface FigureProps {
  name: string;
  value: string;
  width: `${number}%`;
}

const Figure = ({ name, value, width }: FigureProps) => (
  <View style={[styles.figure, { width }]}>
    <Text type="text_S_Em">{value}</Text>
    <Text type="label_S" colorKey="grey75">
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: 32 },
  run: { padding: 16 },
  figure: { gap: 4 },
});
