import { HistoryWorkoutTypes } from '@/constants/history';
import { ELEVATION_GAIN_COEF } from '@/constants/run';
import type { UnitSystems } from '@/constants/units';
import { LocationModes } from '@/constants/workout';
import type { HistoryRun, HistoryWorkoutDetail, HistoryWorkoutItem } from '@/records/history';
import { getTimeFromSeconds } from '@/utils/durations';
import { toNum } from '@/utils/numbers';
import { formatMetersDistanceToSmall, metersDistanceFromBig } from '@/utils/run/distances';
import { calculatePace } from '@/utils/run/pace';

const noValue = '--';

/**
 * The figures of a past workout: `formatted` for the screen, the others for the form in which they can be corrected.
 * Until its runs have been loaded, they are those of the list.
 */
export function formatHistoryWorkoutMetrics(
  item: HistoryWorkoutItem,
  detail: HistoryWorkoutDetail | undefined,
  unitSystem: UnitSystems | undefined,
) {
  const totals = calculateHistoryTotals(detail);
  const totalTime = detail ? (detail.time_spent ?? totals.trackingTime) : item.time_spent;
  // The list keeps what it showed before a treadmill run was corrected.
  const latest = totals.isTreadmill ? undefined : item;
  const isOld = !totals.isTreadmill && isUsingOldElevation(item.source);
  const isOneRun = item.type !== HistoryWorkoutTypes.RUNNING_PLAN;
  const calories = isOneRun ? detail?.runs[0]?.calories : detail?.calories;
  return {
    totalTime,
    totals,
    formatted: {
      trackingTime: getTimeFromSeconds(totalTime, true),
      distance: formatHistoryDistance(detail ? totals.distance : item.distance, unitSystem),
      pace: formatHistoryPace(latest?.pace ?? totals.pace, unitSystem),
      calories: toWholeNumber(calories),
      avgHeartRate: toWholeNumber(item.hr_average ?? totals.avgHeartRate),
      elevation: formatHistoryElevation(latest?.elevation_gain ?? totals.elevation, unitSystem, isOld),
    },
  };
}

/** The same for one of its runs. */
export const formatHistoryRunMetrics = (run: HistoryRun, unitSystem: UnitSystems | undefined) => ({
  trackingTime: getTimeFromSeconds(run.total_time, true),
  distance: formatHistoryDistance(run.distance, unitSystem),
  pace: formatHistoryPace(run.pace, unitSystem),
  elevation: formatHistoryElevation(
    run.elevation_gain,
    unitSystem,
    run.mode === LocationModes.OUTDOOR && isUsingOldElevation(run.source),
  ),
});

/** What the runs of a workout add up to. */
export function calculateHistoryTotals({ runs }: Pick<HistoryWorkoutDetail, 'runs'> = { runs: [] }) {
  const sum = (figure: 'distance' | 'elevation_gain' | 'total_time') =>
    runs.reduce((total, run) => total + (run[figure] ?? 0), 0);
  const distance = sum('distance');
  const trackingTime = sum('total_time');
  const isTreadmill = runs[0]?.mode === LocationModes.TREADMILL;
  const paces = runs.map(({ pace }) => toNum(pace)).filter(Boolean);
  const individualPace = paces.reduce((total, pace) => total + pace, 0) / (paces.length || 1);
  return {
    distance,
    elevation: sum('elevation_gain'),
    trackingTime,
    /** The mean pace of the runs. On a treadmill this is the one to show: it was typed in from the belt. */
    individualPace,
    pace: distance && trackingTime && !isTreadmill ? distance / trackingTime : individualPace,
    isTreadmill,
    avgHeartRate: runs.at(-1)?.hr_average,
  };
}

/** A speed in metres per second, or its text. Some workouts have their pace written "6:40" already. */
export function formatHistoryPace(
  pace: number | string | undefined,
  unitSystem: UnitSystems | undefined,
): string {
  if (typeof pace === 'string' && pace.includes(':')) return pace;
  return calculatePace(toNum(pace), unitSystem);
}

export function formatHistoryElevation(
  elevation: number | undefined,
  unitSystem: UnitSystems | undefined,
  isOld = false,
): string {
  if (typeof elevation !== 'number' || Number.isNaN(elevation)) return noValue;
  const climb = isOld ? elevation * ELEVATION_GAIN_COEF : elevation;
  return `${climb ? '+' : ''}${formatMetersDistanceToSmall(climb, unitSystem)}`;
}

/** Up to version 1.10.0 the app saved all the climb that a phone measures, which is far too much. */
export function isUsingOldElevation(source?: string | null): boolean {
  const parts = (source ?? '')
    .replace('Tarvo ', '')
    .split('.')
    .map((part) => toNum(part));
  const [major = 0, minor = 0, patch = 0] = parts;
  return parts.length !== 3 || major * 1_000_000 + minor * 1000 + patch <= 1_010_000;
}

const formatHistoryDistance = (distance: number | undefined, unitSystem: UnitSystems | undefined) =>
  distance ? metersDistanceFromBig(distance, unitSystem) : noValue;

/** Some replies hold `null` for what was not measured. */
const toWholeNumber = (value?: number | null) =>
  typeof value === 'number' ? String(Math.round(value)) : undefined;
