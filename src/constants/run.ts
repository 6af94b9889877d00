import type { ColorKey } from '@/theme/theme';
import type { UnitSystems } from './units';

/** Milliseconds of the countdown on the screen. After that, the run or the workout begins. */
export const COUNT_IN = 3000;

/** A free run is measured as a single trackable, which has this id. */
export const FREE_RUN_SPRINT_ID = 'freeRun';

/** A run from the history has a path id that consists of this and the workout's id: "HISTORY_12". */
export const PAST_RUN_PREFIX = 'HISTORY_';

/** Phones measure far too much climb, so only a tenth of it counts. */
export const ELEVATION_GAIN_COEF = 0.1;

/** How far the line on a map may be from the path that was run, in degrees of latitude and longitude. */
export const PATH_PROCESSING_THRESHOLD = 0.00007;

/** Where the elevations of a finished run come from. */
export const ElevationStrategies = {
  GOOGLE: 'google',
  DEVICE: 'device',
} as const;
export type ElevationStrategies = (typeof ElevationStrategies)[keyof typeof ElevationStrategies];

/** Metres a second. Nobody runs faster, so higher speeds are errors of measurement or typing. */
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
