import { TrainingPlanGroup as groups, type TrainingPlanGroup } from '@/constants/user';
import type { exerciseDescriptions } from '@/locales/en/exerciseDescriptions';
import { exerciseTitles } from '@/locales/en/exerciseTitles';
import type { workoutDescriptions } from '@/locales/en/workoutDescriptions';
import type { workoutTitles } from '@/locales/en/workoutTitles';

/** An exercise that the app can name and explain. */
export type ExerciseKey = keyof typeof exerciseTitles & keyof typeof exerciseDescriptions;

/** The same exercise has the same id wherever it occurs. */
export const exerciseIdOf = (key: ExerciseKey) => Object.keys(exerciseTitles).indexOf(key) + 1;

/** All but the first two leave the legs tired. */
export type Effort = 'recovery' | 'easy' | 'hard' | 'long' | 'assessment';

interface Workout {
  effort: Effort;
  levels: readonly [first: number, last: number];
  /** Repeated until the time is up. An exercise without seconds fills it alone. */
  steps?: readonly (readonly [exercise: ExerciseKey, seconds?: number])[];
  /** Where the text that explains the workout has another name than the workout. */
  description?: keyof typeof workoutDescriptions;
}

const WALKING = [0, 2] as const;
/** Without steps of their own, workouts of these levels switch between running and walking. */
const RUN_WALK = [3, 7] as const;
const RUNNING = [8, 40] as const;

/** What a plan is made of: people walk first, then run and walk, then run. */
export const workouts = {
  sp_moderate_walking: { effort: 'easy', levels: WALKING, steps: [['sp_moderate_walking']] },
  sp_run_walk: { effort: 'easy', levels: RUN_WALK },
  sp_slow_run: { effort: 'easy', levels: RUNNING, steps: [['sp_slow_run']] },
  sp_strides: {
    effort: 'easy',
    levels: RUNNING,
    steps: [
      ['sp_slow_run', 480],
      ['sp_accelerating_run', 20],
    ],
  },
  sp_recovery_run: { effort: 'recovery', levels: RUNNING, steps: [['sp_slow_run']] },

  very_fast_interval_walking: {
    effort: 'hard',
    levels: WALKING,
    steps: [
      ['sp_fast_walking', 60],
      ['sp_slow_walking', 60],
    ],
    description: 'very_fast_interval_walking_description',
  },
  walk_stairs_walk_stretch: {
    effort: 'hard',
    levels: WALKING,
    steps: [
      ['sp_fast_walking', 120],
      ['climb_stairs', 60],
      ['sp_rest', 60],
    ],
  },
  very_slow_interval_run: {
    effort: 'hard',
    levels: [3, 4],
    steps: [
      ['sp_slow_run', 60],
      ['sp_rest', 60],
    ],
    description: 'very_slow_interval_run_description',
  },
  fartlek_walk: {
    effort: 'hard',
    levels: [5, 7],
    steps: [
      ['sp_fast_run', 30],
      ['sp_slow_run', 60],
      ['sp_moderate_walking', 60],
    ],
  },
  sp_uphill_runs: {
    effort: 'hard',
    levels: [4, 40],
    steps: [
      ['sp_uphill_run', 45],
      ['sp_rest', 120],
    ],
  },
  sp_short_intervals: {
    effort: 'hard',
    levels: [6, 13],
    steps: [
      ['sp_fast_run', 60],
      ['sp_rest', 90],
    ],
  },
  sp_interval_runs: {
    effort: 'hard',
    levels: RUNNING,
    steps: [
      ['sp_fast_run', 180],
      ['sp_rest', 120],
    ],
  },
  sp_tempo_run: {
    effort: 'hard',
    levels: RUNNING,
    steps: [
      ['sp_slow_run', 300],
      ['sp_fast_run', 600],
    ],
  },

  long_walk: {
    effort: 'long',
    levels: WALKING,
    steps: [['sp_moderate_walking']],
    description: 'long_walk_description',
  },
  long_run_walk: { effort: 'long', levels: RUN_WALK },
  sp_long_run: { effort: 'long', levels: RUNNING, steps: [['sp_slow_run']], description: 'long_run' },

  sp_assesment: { effort: 'assessment', levels: [0, 40] },
} as const satisfies Partial<Record<keyof typeof workoutTitles, Workout>>;

export type WorkoutKey = keyof typeof workouts;

export const findWorkout = (key: WorkoutKey): Workout => workouts[key];

/** The workouts of one effort that suit a level. */
export function workoutsFor(level: number, effort: Effort) {
  return (Object.keys(workouts) as WorkoutKey[]).filter((key) => {
    const { levels, ...workout } = findWorkout(key);
    return workout.effort === effort && levels[0] <= level && level <= levels[1];
  });
}

/** Seconds of running and walking in turn, from the first level that runs. */
export const runWalkSeconds = [
  [60, 120],
  [90, 90],
  [120, 60],
  [180, 60],
  [300, 60],
] as const;

/** What the assessment at the end of each level asks for: minutes, or kilometres on the way to a race. */
const minutesByLevel = [15, 20, 25, 20, 25, 30, 35, 40, 45, 50, 55, 60, 65, 70];
const FIRST_RACE_LEVEL = 8;
const kilometresByLevel = [
  ...[6, 7, 5, 7, 8, 8, 8, 10],
  ...[10, 12, 12, 14, 14, 16, 16, 18, 18, 21.1],
  ...[21, 22, 24, 24, 26, 26, 28, 28, 30, 30, 32, 32, 32, 16, 42.2],
];

export function findGoal(level: number, group: TrainingPlanGroup): { minutes?: number; kilometres?: number } {
  return level < FIRST_RACE_LEVEL || group === groups.DEFAULT
    ? { minutes: minutesByLevel[level] }
    : { kilometres: kilometresByLevel[level - FIRST_RACE_LEVEL] };
}
