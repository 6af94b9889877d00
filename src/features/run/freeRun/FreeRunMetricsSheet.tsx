import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { distanceUnitsByType } from '@/constants/units';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { getTimeFromSeconds } from '@/utils/durations';
import { getTotalCaloriesBurned } from '@/utils/run/calories';
import { metersDistanceToBig } from '@/utils/run/distances';
import { calculatePace } from '@/utils/run/pace';
import { FreeRunMetric } from './FreeRunMetric';
import { freeRunMetricLabelHeight, freeRunMetricMetricHeight } from './freeRunLayout';
import { MainFreeRunMetric } from './MainFreeRunMetric';
import { useFreeRunDimensions } from './useFreeRunDimensions';
import { useRunFigure } from './useRunFigure';

interface FreeRunMetricsSheetProps {
  /** Whether anybody sees it. */
  focused: boolean;
  /** 0 while running, 1 in a pause, when time and distance share a row. */
  pause: SharedValue<number>;
  isLarge: boolean;
}

const margin = 16;
const line = 1;
/** The width of one of the two figures of a row. */
export const FREE_RUN_REGULAR_METRIC_WIDTH = (width - 2 * margin - line) / 2;

/**
 * The time, below it the distance in large type, and below that pace and calories side by side. Everything is placed
 * from the bottom up, because in a pause the sheet gets lower at its upper edge. Each figure is drawn by itself, and
 * only when its text changes.
 */
export function FreeRunMetricsSheet({ focused, pause, isLarge }: FreeRunMetricsSheetProps) {
  const { mainFont, mainPadding } = useFreeRunDimensions();
  const row = freeRunMetricMetricHeight + freeRunMetricLabelHeight + 2 * mainPadding;
  const mainRow = mainFont.height + freeRunMetricLabelHeight + 2 * mainPadding;
  const whole = 2 * FREE_RUN_REGULAR_METRIC_WIDTH + line;

  const time = useAnimatedStyle(() => ({
    bottom: row + line + interpolate(pause.value, [0, 1], [mainRow + line, 0]),
    width: interpolate(pause.value, [0, 1], [whole, FREE_RUN_REGULAR_METRIC_WIDTH]),
  }));
  const distance = useAnimatedStyle(() => ({
    height: interpolate(pause.value, [0, 1], [mainRow, row]),
    width: interpolate(pause.value, [0, 1], [whole, FREE_RUN_REGULAR_METRIC_WIDTH]),
  }));
  const lineOfRun = useAnimatedStyle(() => ({ opacity: 1 - pause.value }));
  const lineOfPause = useAnimatedStyle(() => ({ opacity: pause.value }));

  return (
    <View style={styles.sheet}>
      <Animated.View style={[styles.figure, { height: row, left: margin }, time]}>
        <Time isSeen={focused} />
      </Animated.View>
      <Animated.View style={[styles.line, { bottom: row + line + mainRow }, lineOfRun]} />
      <Animated.View style={[styles.figure, { bottom: row + line, right: margin }, distance]}>
        <Distance isSeen={focused} pause={pause} isLarge={isLarge} />
      </Animated.View>
      <Animated.View style={[styles.middle, { bottom: row + line, height: row }, lineOfPause]} />
      <View style={[styles.line, { bottom: row }]} />
      <View style={[styles.figure, styles.half, { height: row, left: margin }]}>
        <Pace isSeen={focused} />
      </View>
      <View style={[styles.middle, { bottom: 0, height: row }]} />
      <View style={[styles.figure, styles.half, { height: row, right: margin }]}>
        <Calories isSeen={focused} />
      </View>
    </View>
  );
}

interface FigureProps {
  isSeen: boolean;
}

const nothingMeasured = '--';

function Time({ isSeen }: FigureProps) {
  const t = useText('workoutsView');
  const time = useRunFigure((state) => getTimeFromSeconds(selectors.freeRun.getTime(state), true), isSeen);
  return <FreeRunMetric value={time} label={t('time')} testID="metric_time" />;
}

function Distance({ isSeen, ...look }: FigureProps & Pick<FreeRunMetricsSheetProps, 'pause' | 'isLarge'>) {
  const t = useText('freeRun');
  const unit = useUnit();
  const distance = useRunFigure(
    measured((state) => metersDistanceToBig(getDistance(state), selectors.user.getUnitSystem(state))),
    isSeen,
  );
  return <MainFreeRunMetric {...look} value={distance} label={t('distancePer', { unit })} />;
}

function Pace({ isSeen }: FigureProps) {
  const t = useText('freeRun');
  const unit = useUnit();
  const isPaused = useSelector(selectors.freeRun.isPaused);
  const pace = useRunFigure(
    measured((state) => calculatePace(getSpeed(state), selectors.user.getUnitSystem(state))),
    isSeen,
  );
  return <FreeRunMetric value={pace} label={isPaused ? t('postRun:avgPace') : t('pacePer', { unit })} />;
}

function Calories({ isSeen }: FigureProps) {
  const t = useText('freeRun');
  const calories = useRunFigure(
    measured((state) => {
      const time = selectors.freeRun.getTime(state);
      return String(getTotalCaloriesBurned(time, getDistance(state) / time, selectors.user.getWeight(state)));
    }),
    isSeen,
  );
  return <FreeRunMetric value={calories} label={t('calories')} />;
}

const useUnit = () => distanceUnitsByType[useSelector(selectors.user.getUnitSystem)];

/** On a treadmill nobody measures the distance, so "--" is shown. */
const measured = (read: (state: RootState) => string) => (state: RootState) =>
  selectors.user.getUseTreadmill(state) ? nothingMeasured : read(state);

const getDistance = (state: RootState) => selectors.location.getCurrentTrackablesMetrics(state).distance;

/** In metres per second: that of the last moments, and in a pause the average. */
function getSpeed(state: RootState) {
  const time = selectors.freeRun.getTime(state);
  if (selectors.freeRun.isPaused(state) && time > 0) return getDistance(state) / time;
  return selectors.location.getCurrentTrackablesMetrics(state).activePaceMS;
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  figure: { position: 'absolute', justifyContent: 'center' },
  half: { bottom: 0, width: FREE_RUN_REGULAR_METRIC_WIDTH },
  line: { position: 'absolute', left: 0, right: 0, height: line, backgroundColor: theme.colors.grey10 },
  middle: {
    position: 'absolute',
    left: margin + FREE_RUN_REGULAR_METRIC_WIDTH,
    width: line,
    backgroundColor: theme.colors.grey10,
  },
});
