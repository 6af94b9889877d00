import { RunningMetricsTypes, RunningMetricsValues } from '@/constants/runningMetrics';
import { distanceUnitsByType, type UnitSystems } from '@/constants/units';
import { type TextKey, t } from '@/locales';

/** A live figure of the workout player, with its label in the language of the moment. */
export interface MetricDisplay {
  value: RunningMetricsValues;
  label: string;
}

export interface MetricsLayout {
  primary: MetricDisplay;
  /** On a treadmill there is only the time. */
  secondaries?: MetricDisplay[];
}

const labels: Readonly<Record<RunningMetricsValues, TextKey>> = {
  distance: 'postRun:distance',
  avgPace: 'workoutsView:currentPacePerMin',
  pace: 'workoutsView:pace',
  steps: 'workoutsView:stepsMin',
  elevation: 'workoutsView:elevation',
  duration: 'workoutsView:time',
};

export const getRunningMetricsProperties = (layout: RunningMetricsTypes) => ({
  hasDuration: layout.includes(RunningMetricsValues.DURATION),
  isBenchmark: layout === RunningMetricsTypes.BENCHMARK,
  isTreadmill: layout === RunningMetricsTypes.TREADMILL,
});

export const getMetric = (value: RunningMetricsValues, unitSystem: UnitSystems): MetricDisplay => ({
  value,
  label: t(labels[value], { unit: distanceUnitsByType[unitSystem] }),
});

export function getRunningMetricsMetrics(
  layout: RunningMetricsTypes,
  unitSystem: UnitSystems,
): MetricsLayout {
  const { DISTANCE, AVGPAGE, DURATION } = RunningMetricsValues;
  const show = (value: RunningMetricsValues) => getMetric(value, unitSystem);
  if (layout === RunningMetricsTypes.TREADMILL) return { primary: show(DURATION) };
  if (layout === RunningMetricsTypes.BENCHMARK) {
    return { primary: show(DISTANCE), secondaries: [show(AVGPAGE), show(DURATION)] };
  }
  const values = Object.values(RunningMetricsValues);
  const [primary = DURATION, ...secondaries] = layout
    .split('_')
    .flatMap((name) => values.filter((value) => value === name));
  return { primary: show(primary), secondaries: secondaries.map(show) };
}
