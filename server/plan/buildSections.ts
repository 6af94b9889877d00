import { ExerciseTypes } from '@/constants/workout';
import { movements } from '../assets/movements/movements';
import type { textsIn } from '../frame/textsIn';
import type { Limits } from './findLimits';
import type { Length, Level } from './levels';
import {
  demandsOf,
  type ExerciseKey,
  exerciseIdOf,
  findWorkout,
  type Measures,
  type Step,
  type WorkoutKey,
} from './workouts';

const circles = ['hip_circles', 'knee_circles', 'ankle_circles'] as const;
/** After a workout, people do the first three that they may do. */
const stretches = ['quad_stretch', 'hamstring_stretch', 'hip_flexor_stretch', 'butterfly_stretch'] as const;

/** An estimate for squats and the like. */
const secondsPerRep = 6;

/** Where pictures and videos are, and the texts of the person's language. */
export interface Surroundings {
  assets: string;
  text: ReturnType<typeof textsIn>;
}

/** What is done on a training day. */
export function buildSections(
  workout: WorkoutKey,
  { way, turns }: Level,
  length: Length,
  { allows }: Pick<Limits, 'allows'>,
  surroundings: Surroundings,
) {
  const create = ([exercise, measures = {}]: Step) => createExercise(exercise, measures, surroundings);
  const { effort, steps = effort === 'assessment' ? [[way.assessment] as const] : takeTurns(turns) } =
    findWorkout(workout);
  return {
    warm_up: {
      reps: 1,
      exercises: [
        ...circles.filter(allows).map((exercise) => create([exercise, { reps: 10 }])),
        create([way.warmUp, { duration: 300 }]),
      ],
    },
    workout: { reps: countRounds(steps, length), exercises: fillTime(steps, length).map(create) },
    cooldown: {
      reps: 1,
      exercises: [
        create(['sp_walking', { duration: 300 }]),
        // Counted, not timed: what has a time is tracked as a run.
        ...stretches
          .filter(allows)
          .slice(0, 3)
          .map((exercise) => create([exercise, { reps: 2 }])),
      ],
    },
  };
}

/**
 * Runs and walks in turn. The default is for workouts that were done at another level and are still shown: this level
 * may have no turns.
 */
function takeTurns([run, walk]: NonNullable<Level['turns']> = [300, 60]): readonly Step[] {
  return [
    ['sp_slow_run', { duration: run }],
    ['sp_moderate_walking', { duration: walk }],
  ];
}

/**
 * How many rounds of the steps fill the time. A step without measures takes all that is left, so one round is enough.
 */
function countRounds(steps: readonly Step[], { minutes }: Length) {
  const isOneRound = steps.some(([, measures]) => !measures);
  const round = steps.reduce((sum, [, measures]) => sum + estimateSeconds(measures), 0);
  return isOneRound ? 1 : Math.max(1, Math.round((minutes * 60) / round));
}

const estimateSeconds = ({ duration, fallbackDuration, reps = 0 }: Measures = {}) =>
  duration ?? fallbackDuration ?? reps * secondsPerRep;

function fillTime(steps: readonly Step[], { minutes, kilometres }: Length): Step[] {
  const timed = steps.reduce((sum, [, measures]) => sum + (measures?.duration ?? 0), 0);
  const rest: Measures = kilometres
    ? { distance: Math.round(kilometres * 1000), fallbackDuration: minutes * 60 }
    : { duration: minutes * 60 - timed };
  return steps.map(([exercise, measures = rest]) => [exercise, measures]);
}

function createExercise(
  key: ExerciseKey,
  { fallbackDuration, ...measures }: Measures,
  { assets, text }: Surroundings,
) {
  const [, hr_zone, perceived_exertion] = demandsOf(key);
  const { duration } = measures;
  return {
    id: exerciseIdOf(key),
    // The player knows the stairs by a shorter name than the texts do.
    key: key === 'climb_stairs' ? 'stairs' : key,
    title: key,
    short_description: key === 'sprints' ? 'sprints_duration' : key,
    type: key === 'sp_rest' ? ExerciseTypes.REST : 'exercise',
    measures,
    attributes: duration ? { exercise_duration: sayDuration(duration, text) } : {},
    fallbackDuration,
    hr_zone,
    perceived_exertion,
    photo: `${assets}images/exercises/${key}.webp`,
    // What people do on foot has no clip: they look at figures instead.
    ...(Object.hasOwn(movements, key) && {
      video: {
        male: `${assets}videos/exercises/${key}_male.mp4`,
        female: `${assets}videos/exercises/${key}_female.mp4`,
      },
    }),
  };
}

function sayDuration(seconds: number, text: Surroundings['text']) {
  return seconds % 60
    ? `${seconds} ${text('units:secondsShort')}`
    : `${seconds / 60} ${text('units:minutesShort')}`;
}
