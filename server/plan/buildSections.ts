import type { Plan } from './plans';
import {
  type Effort,
  type ExerciseKey,
  exerciseIdOf,
  findGoal,
  findWorkout,
  runWalkSeconds,
  type WorkoutKey,
} from './workouts';

type Measures = Partial<Record<'duration' | 'distance' | 'reps', number>>;

/** The part of a level's goal that one workout takes in the first and in the second week, and its limit. */
const shares: Record<Effort, { weeks: readonly [number, number]; minutes: number }> = {
  recovery: { weeks: [0.3, 0.3], minutes: 30 },
  easy: { weeks: [0.5, 0.6], minutes: 60 },
  hard: { weeks: [0.5, 0.6], minutes: 30 },
  long: { weeks: [0.7, 0.7], minutes: 240 },
  assessment: { weeks: [1, 1], minutes: 240 },
};
const SHORTEST_MINUTES = 10;
/** An easy pace, for the plan's arithmetic and for treadmills, which run by time. */
const MINUTES_PER_KILOMETRE = 7;

/** Heart-rate zone from 1, and effort from 1 to 10, as the texts of the exercises name them. */
const efforts: Partial<Record<ExerciseKey, readonly [zone: number, exertion: number]>> = {
  sp_walking: [1, 2],
  sp_slow_walking: [1, 2],
  sp_moderate_walking: [2, 3],
  sp_fast_walking: [3, 5],
  sp_slow_run: [2, 3],
  sp_fast_run: [4, 7],
  sp_accelerating_run: [5, 8],
  sp_uphill_run: [5, 9],
  climb_stairs: [3, 6],
  walk_run_no_rest: [3, 5],
};

/** What is done on a training day: `week` is the plan's first (0) or second (1). */
export function buildSections(
  key: WorkoutKey,
  plan: Pick<Plan, 'level' | 'group'>,
  week: number,
  assets: string,
) {
  const filmed = (exercise: ExerciseKey, measures: Measures) => ({
    ...createExercise(exercise, measures),
    video: {
      male: `${assets}videos/exercises/${exercise}_male.mp4`,
      female: `${assets}videos/exercises/${exercise}_female.mp4`,
    },
  });
  const walk = { duration: 300 };
  return {
    warm_up: {
      reps: 1,
      exercises: [
        filmed('hip_circles', { reps: 10 }),
        filmed('knee_circles', { reps: 10 }),
        filmed('ankle_circles', { reps: 10 }),
        filmed('sp_moderate_walking', walk),
      ],
    },
    workout: buildMainSection(key, plan, week),
    cooldown: {
      reps: 1,
      exercises: [
        filmed('sp_walking', walk),
        // Counted, not timed: what has a time is tracked as a run.
        filmed('quad_stretch', { reps: 2 }),
        filmed('hamstring_stretch', { reps: 2 }),
        filmed('hip_flexor_stretch', { reps: 2 }),
      ],
    },
  };
}

function buildMainSection(key: WorkoutKey, { level, group }: Pick<Plan, 'level' | 'group'>, week: number) {
  const { effort, steps = findSteps(key, level) } = findWorkout(key);
  const { kilometres, minutes = 0 } = findGoal(level, group);
  const { weeks, minutes: longest } = shares[effort];
  const share = weeks[week] ?? 1;
  const [first] = steps;

  if (kilometres && first && (effort === 'long' || effort === 'assessment')) {
    // The last long run before a race is no longer than the runner is used to.
    const { kilometres: familiar = kilometres } = findGoal(level - 1, group);
    const goal = effort === 'long' ? Math.round(Math.min(kilometres * share, familiar)) : kilometres;
    return { reps: 1, exercises: [createExercise(first[0], { distance: Math.round(goal * 1000) })] };
  }

  const wanted = share * (kilometres ? kilometres * MINUTES_PER_KILOMETRE : minutes);
  const seconds = 60 * Math.min(longest, Math.max(SHORTEST_MINUTES, Math.ceil(wanted / 5) * 5));
  const lap = steps.reduce((sum, [, duration = seconds]) => sum + duration, 0);
  return {
    reps: Math.max(1, Math.round(seconds / lap)),
    exercises: steps.map(([exercise, duration = seconds]) => createExercise(exercise, { duration })),
  };
}

/** Of the workouts that change with the level. */
function findSteps(key: WorkoutKey, level: number): [ExerciseKey, number?][] {
  if (key === 'sp_assesment') {
    return [[level < 3 ? 'sp_fast_walking' : level < 8 ? 'walk_run_no_rest' : 'sp_slow_run']];
  }
  const [run = 60, walk = 60] = runWalkSeconds[level - 3] ?? [];
  return [
    ['sp_slow_run', run],
    ['sp_moderate_walking', walk],
  ];
}

function createExercise(key: ExerciseKey, measures: Measures) {
  const [hr_zone, perceived_exertion] = efforts[key] ?? [];
  const { distance, duration } = measures;
  return {
    id: exerciseIdOf(key),
    // The player knows the stairs by a shorter name than the texts do.
    key: key === 'climb_stairs' ? 'stairs' : key,
    title: key,
    short_description: key,
    type: key === 'sp_rest' ? 'rest' : 'exercise',
    measures,
    attributes: duration ? { exercise_duration: `${duration / 60} min` } : {},
    fallbackDuration: distance && Math.round((distance / 1000) * MINUTES_PER_KILOMETRE) * 60,
    hr_zone,
    perceived_exertion,
  };
}
