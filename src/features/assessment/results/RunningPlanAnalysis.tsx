import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Row, Text } from '@/components';
import { SummaryTile } from '@/features/account/SummaryTile';
import { useLevelDescription } from '@/features/plan/fullPlan/useLevelDescription';
import { LEVEL_CIRCLE_SIZE, WorkoutLevelCircle } from '@/features/plan/fullPlan/WorkoutLevelCircle';
import { getRunnersLevel } from '@/features/plan/getRunnersLevel';
import { useText } from '@/locales';
import { formatDurationFromSeconds } from '@/utils/durations';
import { assessmentSeconds } from '../assessmentSeconds';
import { ResultCard } from './ResultCard';

/** What was counted, and the level that it has earned. */
export function RunningPlanAnalysis({ steps }: { steps: number }) {
  const t = useText('mlAssessment');
  return (
    <>
      <ResultCard title={t('mlAssessmentSummary:yourAssessmentResults')}>
        <Row style={styles.tiles}>
          <SummaryTile isLarge value={String(steps)} label={t('steps')} />
          <SummaryTile isLarge value={formatDurationFromSeconds(assessmentSeconds)} label={t('time')} />
        </Row>
      </ResultCard>
      <RunningLevel />
    </>
  );
}

function RunningLevel() {
  const t = useText('levelPreviews');
  const level = useSelector(getRunnersLevel);
  const { summary } = useLevelDescription(level);
  if (level === undefined) return null;
  return (
    <ResultCard title={t('mlAssessmentSummary:yourRunningLevel')}>
      <View style={styles.level}>
        <View style={styles.circle}>
          <WorkoutLevelCircle level={level} runsCompleted={1} runsTotal={2} tabIndex={-1} />
        </View>
      </View>
      {summary && (
        <Text colorKey="grey75" center>
          {t(summary)}
        </Text>
      )}
    </ResultCard>
  );
}

const styles = StyleSheet.create({
  tiles: { gap: 8 },
  level: { height: 135, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: LEVEL_CIRCLE_SIZE,
    marginVertical: -LEVEL_CIRCLE_SIZE / 2,
    transform: [{ scale: 0.62 }],
    pointerEvents: 'none',
  },
});
