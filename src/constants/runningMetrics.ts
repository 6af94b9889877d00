/** The live figures that the workout player can show. */
export const RunningMetricsValues = {
  DISTANCE: 'distance',
  AVGPAGE: 'avgPace',
  PACE: 'pace',
  STEPS: 'steps',
  ELEVATION: 'elevation',
  DURATION: 'duration',
} as const;
export type RunningMetricsValues = (typeof RunningMetricsValues)[keyof typeof RunningMetricsValues];

/** A layout is named after its large figure and the two small ones below it. */
export const RunningMetricsTypes = {
  DURATION_EL_ST: 'duration_elevation_steps',
  DURATION_DI_PA: 'duration_distance_pace',
  DURATION_DI_ST: 'duration_distance_steps',
  DISTANCE_DU_PA: 'distance_duration_pace',
  PACE_DI_DU: 'pace_distance_duration',
  PACE_EL_DU: 'pace_elevation_duration',
  BENCHMARK: 'benchmark',
  TREADMILL: 'treadmill',
} as const;
export type RunningMetricsTypes = (typeof RunningMetricsTypes)[keyof typeof RunningMetricsTypes];

export const WorkoutOdometerTypes = {
  PACE: 'pace',
} as const;
export type WorkoutOdometerTypes = (typeof WorkoutOdometerTypes)[keyof typeof WorkoutOdometerTypes];

const exerciseKeysByLayout: readonly [RunningMetricsTypes, readonly string[]][] = [
  [
    RunningMetricsTypes.DURATION_DI_ST,
    [
      'slow_walking',
      'very_fast_walking',
      'medium_speed_walking',
      'very_slow_run',
      'fast_walking',
      'sp_fast_walking',
      'sp_slow_walking',
      'sp_moderate_walking',
      'sp_walking',
    ],
  ],
  [RunningMetricsTypes.DURATION_EL_ST, ['stairs', 'speed_strength_stairs']],
  [
    RunningMetricsTypes.DURATION_DI_PA,
    [
      'cooldown_walking',
      'first_fast_walking',
      'walk_run',
      'walk_run_no_rest',
      'slow_running',
      'slow_running_no_rest',
      'very_slow_running',
      'fartlek',
      'fartlek_increase',
      'fartlek_mixed',
      'fartlek_mixed_1',
      'running_intervals',
      'mixed_long_interval',
      'long_run',
      'sp_long_run',
      'long_run_pause',
      'first_long_run',
      'first_long_run_no_rest',
      'first_long_run_distance',
      'sp_uphill_run',
      'sp_accelerating_run',
    ],
  ],
  [
    RunningMetricsTypes.DISTANCE_DU_PA,
    ['sprint_intervals', 'first_run', 'sprints', 'running', 'speed_strength', 'speed'],
  ],
  [
    RunningMetricsTypes.PACE_DI_DU,
    [
      'speed_mixed_1',
      'mixed_long_sprint',
      'speed_fast',
      'speed_mixed',
      'sp_slow_run',
      'sp_fast_run',
      'sp_moderate_run',
      'sp_additional_run',
    ],
  ],
  [RunningMetricsTypes.PACE_EL_DU, ['uphill', 'uphill_or_sprint', 'fartlek_uphill']],
];

/** The layout of a working exercise, by the exercise's key. */
export const keyToRunningMetrics: Readonly<Partial<Record<string, RunningMetricsTypes>>> = Object.fromEntries(
  exerciseKeysByLayout.flatMap(([layout, keys]) => keys.map((key) => [key, layout])),
);
