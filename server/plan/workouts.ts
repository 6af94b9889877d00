import type { exerciseDescriptions } from '@/locales/en/exerciseDescriptions';
import { exerciseTitles } from '@/locales/en/exerciseTitles';
import type { workoutDescriptions } from '@/locales/en/workoutDescriptions';
import type { workoutTitles } from '@/locales/en/workoutTitles';

/**
 * First the joints that it takes: what strains them, kneeling included, is only for healthy ones. Then its heart-rate
 * zone from 1, and its effort from 1 to 10, as the texts of the exercises name them.
 */
type Demands = readonly [joints: 'any joints' | 'healthy joints', zone?: number, effort?: number];

/** All exercises of the plans. */
const demands = {
  sp_rest: ['any joints', 1, 1],
  sp_walking: ['any joints', 1, 2],
  sp_slow_walking: ['any joints', 1, 2],
  sp_moderate_walking: ['any joints', 2, 3],
  sp_fast_walking: ['any joints', 3, 5],
  very_fast_walking: ['any joints', 4, 7],
  climb_stairs: ['healthy joints', 3, 6],
  walk_run_no_rest: ['any joints', 3, 5],
  sp_slow_run: ['any joints', 2, 3],
  sp_moderate_run: ['any joints', 3, 5],
  sp_fast_run: ['any joints', 4, 7],
  sp_accelerating_run: ['healthy joints', 5, 8],
  uphill: ['healthy joints', 4, 7],
  sp_uphill_run: ['healthy joints', 5, 9],
  sprints: ['healthy joints', 5, 10],

  // These don't leave anybody out of breath, so they have no figures.
  ankle_circles: ['any joints'],
  biceps_stretch: ['any joints'],
  butterfly_stretch: ['any joints'],
  calf_raises: ['healthy joints'],
  cat_back_stretch: ['healthy joints'],
  crunches: ['any joints'],
  dead_bug: ['any joints'],
  glute_bridge: ['any joints'],
  hamstring_stretch: ['any joints'],
  hip_circles: ['any joints'],
  hip_flexor_stretch: ['healthy joints'],
  knee_circles: ['healthy joints'],
  knee_push_ups: ['healthy joints'],
  lunges: ['healthy joints'],
  plank: ['any joints'],
  quad_stretch: ['any joints'],
  shoulder_rolls: ['any joints'],
  side_lying_hip_abduction: ['any joints'],
  squats: ['healthy joints'],
  superman: ['any joints'],
} satisfies Partial<Record<keyof typeof exerciseTitles & keyof typeof exerciseDescriptions, Demands>>;

export type ExerciseKey = keyof typeof demands;

export const demandsOf = (key: ExerciseKey): Demands => demands[key];

const exercisesWith = (isMeant: (demands: Demands) => boolean) =>
  (Object.keys(demands) as ExerciseKey[]).filter((key) => isMeant(demandsOf(key)));

/** What makes a heart race. */
export const exhausting = exercisesWith(([, , effort = 0]) => effort > 5);
/** What is run at nearly full speed, or up a hill. */
export const fastest = exercisesWith(([, , effort = 0]) => effort > 7);
export const jolting = exercisesWith(([joints]) => joints === 'healthy joints');

/** The same exercise has the same id wherever it occurs. */
export const exerciseIdOf = (key: ExerciseKey) => Object.keys(exerciseTitles).indexOf(key) + 1;

/** Seconds, metres or repetitions. On a treadmill, which runs by time, the fallback takes a distance's place. */
export type Measures = Partial<Record<'duration' | 'distance' | 'reps' | 'fallbackDuration', number>>;

/** An exercise without measures takes the time that the others leave. */
export type Step = readonly [exercise: ExerciseKey, measures?: Measures];

/** All but the first two leave the legs tired. */
export type Effort = 'recovery' | 'easy' | 'hard' | 'long' | 'assessment';

interface Workout {
  effort: Effort;
  /** One round, which is repeated as often as there is time. Without steps, the level says how people run and walk. */
  steps?: readonly Step[];
  /** Where the text that explains the workout has another name than the workout. */
  description?: keyof typeof workoutDescriptions;
}

const seconds = (duration: number): Measures => ({ duration });
/** Metres of a fast run. On a treadmill, a kilometre of it takes five minutes. */
const metres = (distance: number): Measures => ({ distance, fallbackDuration: distance * 0.3 });
const times = (reps: number): Measures => ({ reps });

const hard = (...steps: Step[]): Workout => ({ effort: 'hard', steps });

/** What plans are made of. */
export const workouts = {
  sp_moderate_walking: { effort: 'easy', steps: [['sp_moderate_walking']] },
  sp_run_walk: { effort: 'easy' },
  sp_slow_run: { effort: 'easy', steps: [['sp_slow_run']] },
  sp_strides: {
    effort: 'easy',
    steps: [
      ['sp_slow_run', seconds(300)],
      ['sp_accelerating_run', seconds(20)],
      ['sp_walking', seconds(45)],
    ],
  },
  sp_recovery_run: { effort: 'recovery', steps: [['sp_slow_run']] },

  long_walk: { effort: 'long', steps: [['sp_moderate_walking']], description: 'long_walk_description' },
  long_run_walk: { effort: 'long' },
  sp_long_run: { effort: 'long', steps: [['sp_slow_run']], description: 'long_run' },

  sp_assesment: { effort: 'assessment' },

  // For walkers.
  walk_stairs_walk_stretch: hard(
    ['sp_fast_walking', seconds(120)],
    ['climb_stairs', seconds(60)],
    ['sp_slow_walking', seconds(60)],
  ),
  stretch_walk_strength: hard(
    ['sp_fast_walking'],
    ['squats', times(10)],
    ['glute_bridge', times(10)],
    ['knee_push_ups', times(6)],
  ),
  very_fast_interval_walking: {
    ...hard(['very_fast_walking', seconds(60)], ['sp_slow_walking', seconds(60)]),
    description: 'very_fast_interval_walking_description',
  },

  // For those who run and walk in turn.
  very_slow_interval_run: {
    ...hard(['sp_slow_run', seconds(60)], ['sp_rest', seconds(60)]),
    description: 'very_slow_interval_run_description',
  },
  warmup_uphill_walk_stretch_walk: hard(['uphill', seconds(30)], ['sp_rest', seconds(90)]),
  steady_interval_run_walk: hard(['sp_moderate_run', seconds(120)], ['sp_fast_walking', seconds(120)]),
  mixed_run_sprint: hard(
    ['sp_slow_run', seconds(120)],
    ['sp_accelerating_run', seconds(20)],
    ['sp_rest', seconds(100)],
  ),
  fartlek_walk: hard(
    ['sp_fast_run', seconds(30)],
    ['sp_slow_run', seconds(60)],
    ['sp_moderate_walking', seconds(60)],
  ),
  speed_strength: hard(
    ['sp_fast_run', metres(200)],
    ['squats', times(10)],
    ['lunges', times(10)],
    ['sp_rest', seconds(60)],
  ),
  climb_stairs_walk: hard(['climb_stairs', seconds(120)], ['sp_walking', seconds(60)]),

  // For runners.
  sp_short_intervals: hard(['sp_fast_run', seconds(60)], ['sp_rest', seconds(90)]),
  sp_interval_runs: hard(['sp_fast_run', metres(400)], ['sp_rest', seconds(90)]),
  sp_tempo_run: hard(['sp_slow_run', seconds(300)], ['sp_fast_run']),
  sp_uphill_runs: hard(['sp_uphill_run', seconds(45)], ['sp_rest', seconds(120)]),
  steady_interval_run: hard(['sp_fast_run', seconds(120)], ['sp_rest', seconds(90)]),
  mixed_interval_run: hard(
    ['sp_moderate_run', seconds(180)],
    ['sp_rest', seconds(60)],
    ['sp_fast_run', seconds(60)],
    ['sp_rest', seconds(60)],
  ),
  mixed_long_sprint: hard(['sprints', seconds(30)], ['sp_rest', seconds(150)]),
  fartlek: hard(['sp_fast_run', seconds(60)], ['sp_slow_run', seconds(120)]),
  accelerating_fartlek: hard(
    ['sp_moderate_run', seconds(90)],
    ['sp_slow_run', seconds(60)],
    ['sp_fast_run', seconds(60)],
    ['sp_slow_run', seconds(60)],
    ['sp_accelerating_run', seconds(30)],
    ['sp_slow_run', seconds(60)],
  ),
  mixed_fartlek: hard(
    ['sp_fast_run', seconds(120)],
    ['sp_slow_run', seconds(90)],
    ['sp_accelerating_run', seconds(30)],
    ['sp_slow_run', seconds(60)],
  ),
} satisfies Partial<Record<keyof typeof workoutTitles, Workout>>;

export type WorkoutKey = keyof typeof workouts;

export const findWorkout = (key: WorkoutKey): Workout => workouts[key];
