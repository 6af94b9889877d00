import type { ColorKey } from '@/theme/theme';
import type { UnitSystems } from './units';

/** Milliseconds in which the screen counts a runner in. Then the run or the workout begins. */
export const COUNT_IN = 3000;

/** The id of the one trackable of a free run. */
export const FREE_RUN_SPRINT_ID = 'freeRun';

/** Begins the path ids of runs from the history; the workout's id follows. */
export const PAST_RUN_PREFIX = 'HISTORY_';

/** Phones measure far too much climb: this much of it counts. */
export const ELEVATION_GAIN_COEF = 0.1;

/** How far a drawn path may stray from the run one, in degrees of latitude and longitude. */
export const PATH_PROCESSING_THRESHOLD = 0.00007;

/** Where the elevations of a finished run come from. */
export const ElevationStrategies = {
  GOOGLE: 'google',
  DEVICE: 'device',
} as const;
export type ElevationStrategies = (typeof ElevationStrategies)[keyof typeof ElevationStrategies];

/** Metres a second that no sprinter holds. */
export const FASTEST_SPEED = 12.5;

/** Metres of one split. A mile counts as whole metres. */
export const splitDistances: Readonly<Record<UnitSystems, number>> = { metric: 1000, imperial: 1609 };

/** The colours of a drawn run, from slow to fast. */
export const speedColors = ['red100', 'orange100', 'primary75'] as const satisfies readonly ColorKey[];

/** The running speed recommended for the plan levels from `from` to below `to`, in metres per second. */
export const levelsRecomendedSpeed = [
  { from: 0, to: 4, speed: 2.083 },
  { from: 4, to: 7, speed: 2.381 },
  { from: 7, to: 10, speed: 2.564 },
  { from: 10, to: 14, speed: 2.778 },
] as const;
