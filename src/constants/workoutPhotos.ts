const workoutKeysByPicture: Readonly<Record<string, readonly string[]>> = {
  fast_walking: [
    'very_fast_interval_walking',
    'walk_strength_walk_stretch',
    'walk_knees_walk_stretch',
    'walk_stretch',
    'warmup_walk_strength',
    'walk_stretch_walk_strength',
    'sp_fast_walking',
  ],
  long_run: [
    'very_slow_interval_run',
    'fast_long_walking',
    'long_run_pause',
    'long_run_walk',
    'long_run',
    'sp_long_run',
    'strength_long_run',
    'sp_recovery_run',
  ],
  run_walk: ['long_walk', 'run_walk_strength', 'run_run_exercise_run_walk', 'run_stretch_run', 'sp_run_walk'],
  slow_running: ['fast_walking', 'sp_slow_run', 'walk_run_walk', 'stretch_run_walk'],
  stairs: ['walk_stairs_walk_stretch', 'climb_stairs_walk'],
  // The server knows the assessment under both spellings.
  assessment: ['sp_assesment', 'sp_assessment'],
  first_run: ['first_run'],
  sprint: ['sprints', 'mixed_run_sprint', 'mixed_long_sprint', 'mixed_long_sprint_walk', 'sp_sprints'],
  strides: ['sp_strides'],
  core: ['core_back'],
  stretch: [
    'stretch_strength',
    'run_strength_stretch',
    'stretch_walk_strength',
    'stretch_slow_run_walk_stretch',
    'stretch_walk_mobility',
    'sp_moderate_walking',
  ],
  fartlek: ['fartlek_walk', 'fartlek', 'mixed_fartlek', 'accelerating_fartlek', 'sp_short_intervals'],
  interval: [
    'steady_interval_run_walk',
    'steady_interval_run',
    'mixed_interval_run',
    'running_intervals_strenght_walk',
    'sp_interval_runs',
  ],
  uphill_run: [
    'warmup_uphill_walk_stretch_walk',
    'warmup_uphill_stretch',
    'mixed_uphill_stretch',
    'sp_uphill_runs',
  ],
  speed_run: ['speed_strength', 'run_strength', 'run_strength_run', 'sp_tempo_run'],
  cooldown_walking: ['sp_walking'],
};

/** The asset path of a workout's picture, without its size and ending, by the plan day's key. */
export const workoutPhotos: Readonly<Partial<Record<string, string>>> = Object.fromEntries(
  Object.entries(workoutKeysByPicture).flatMap(([picture, keys]) =>
    keys.map((key) => [key, `images/mobile/workouts/${picture}`]),
  ),
);
