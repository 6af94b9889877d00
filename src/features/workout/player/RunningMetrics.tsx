import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Separator, Text } from '@/components';
import { type RunningMetricsTypes, RunningMetricsValues } from '@/constants/runningMetrics';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useRunFigure } from '@/features/run/freeRun/useRunFigure';
import { steadyDigits } from '@/features/run/steadyDigits';
import { useForeground } from '@/hooks/useForeground';
import { useText } from '@/locales';
import { isSmallScreen } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { getTimeFromSeconds } from '@/utils/durations';
import { formatMetersDistance } from '@/utils/run/distances';
import { calculatePace } from '@/utils/run/pace';
import { calculateSteps } from '../calculateSteps';
import { getRunningMetricsMetrics, type MetricDisplay } from '../runningMetrics';
import { formatWay } from './formatWay';
import { getSecondsLeft } from './getSecondsLeft';
import { LargeFigure } from './LargeFigure';

/** A large figure of the exercise under way and, except on a treadmill, two small ones. */
export const RunningMetrics = memo(function RunningMetrics({ type }: { type: RunningMetricsTypes }) {
  // The labels come translated from `getRunningMetricsMetrics`. This draws them again when the language changes.
  useText();
  const unitSystem = useSelector(selectors.user.getUnitSystem);
  const { primary, secondaries } = getRunningMetricsMetrics(type, unitSystem);
  return (
    <View style={styles.metrics}>
      <Primary {...primary} />
      {secondaries && (
        <>
          <Separator full style={styles.line} />
          <View style={styles.row}>
            {secondaries.map((metric, place) => (
              <View key={metric.value} accessible style={[styles.secondary, place > 0 && styles.divided]}>
                <Secondary {...metric} />
              </View>
            ))}
          </View>
        </>
      )}
    </View>
  );
});

const Primary = ({ value, label }: MetricDisplay) => (
  <>
    <LargeFigure value={useMetric(value)} />
    <Text type="label_M_Em" colorKey="grey50" uppercase center numberOfLines={1}>
      {label}
    </Text>
  </>
);

function Secondary({ value, label }: MetricDisplay) {
  const figure = useMetric(value);
  return (
    <>
      <Text type="title_L" center numberOfLines={1} style={[styles.value, steadyDigits(figure)]}>
        {figure}
      </Text>
      <Text type="label_M" colorKey="grey75" center numberOfLines={2}>
        {label}
      </Text>
    </>
  );
}

/** As text, so that a figure is drawn again only when it reads differently. */
const useMetric = (value: RunningMetricsValues) => useRunFigure(readings[value], useForeground());

const { DISTANCE, AVGPAGE, PACE, STEPS, ELEVATION, DURATION } = RunningMetricsValues;
const { getCurrentTrackablesMetrics } = selectors.location;

const readPace = (state: RootState) =>
  calculatePace(getCurrentTrackablesMetrics(state).activePaceMS, selectors.user.getUnitSystem(state));

const readings: Readonly<Record<RunningMetricsValues, (state: RootState) => string>> = {
  [DISTANCE]: (state) =>
    formatWay(getCurrentTrackablesMetrics(state).distance, selectors.user.getUnitSystem(state)),
  [DURATION]: (state) => getTimeFromSeconds(getExerciseTime(state), true),
  [AVGPAGE]: readPace,
  [PACE]: readPace,
  [ELEVATION]: (state) =>
    formatMetersDistance(
      getCurrentTrackablesMetrics(state).elevationGain,
      selectors.user.getUnitSystem(state),
      0,
    ),
  [STEPS]: (state) =>
    calculateSteps(getCurrentTrackablesMetrics(state).activePaceMS, selectors.user.getUsersHeight(state)),
};

/** What is left of a timed exercise; of the others what has passed. */
function getExerciseTime(state: RootState) {
  if (selectors.workouts.getCurrentExercise(state)?.duration) return getSecondsLeft(state);
  // The first exercise has no start time: it begins when the clock stands at 0.
  const start = selectors.workouts.getCurrentExerciseStartTime(state) ?? 0;
  return selectors.workouts.getCurrentWorkoutTime(state) - start;
}

const styles = StyleSheet.create({
  metrics: { flex: 1, justifyContent: 'center' },
  line: { marginVertical: 8 },
  row: { flexDirection: 'row' },
  secondary: { flex: 1, paddingHorizontal: 8 },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: theme.colors.grey25 },
  value: {
    fontSize: isSmallScreen ? 30 : 36,
    lineHeight: isSmallScreen ? 36 : 40,
  },
});
