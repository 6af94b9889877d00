import type { TextKey } from '@/locales';
import type { Surroundings } from './buildSections';
import type { Limits } from './findLimits';
import { type ExerciseKey, exerciseIdOf } from './workouts';

interface Offer {
  title: TextKey;
  /** The key of the workout whose explanation in the app fits this day. */
  key: 'stretch_strength' | 'core_back' | 'stretch_walk_mobility';
  photo: string;
  /** The first five that somebody may do. */
  exercises: readonly ExerciseKey[];
}

/** What rest days offer in turn. It needs no equipment and leaves the legs fresh. */
const offers: readonly [Offer, Offer, Offer] = [
  {
    title: 'exerciseTitles:stretching',
    key: 'stretch_walk_mobility',
    photo: 'stretching',
    exercises: [
      'shoulder_rolls',
      'cat_back_stretch',
      'hip_flexor_stretch',
      'hamstring_stretch',
      'quad_stretch',
      'butterfly_stretch',
      'biceps_stretch',
    ],
  },
  {
    title: 'workoutTitles:core_back',
    key: 'core_back',
    photo: 'core',
    exercises: [
      'crunches',
      'superman',
      'glute_bridge',
      'dead_bug',
      'plank',
      'side_lying_hip_abduction',
      'hamstring_stretch',
    ],
  },
  {
    title: 'workoutTitles:stretch_strength',
    key: 'stretch_strength',
    photo: 'strength',
    exercises: [
      'squats',
      'knee_push_ups',
      'side_lying_hip_abduction',
      'calf_raises',
      'glute_bridge',
      'dead_bug',
      'plank',
      'hamstring_stretch',
    ],
  },
];

/** Its exercises come ready to be shown: the app itself prepares those of training days only. */
export function createRestDay(day: number, { allows }: Limits, { assets, text }: Surroundings) {
  const { title, key, photo, exercises } = offers[day % 3] ?? offers[0];
  const suitable = exercises.filter(allows).slice(0, 5);
  return {
    key,
    type: 'rest',
    title: text(title),
    photo: `${assets}images/mobile/workouts/${photo}_1000.webp`,
    rounds: 2,
    exercises: suitable.map((exercise) => ({
      id: exerciseIdOf(exercise),
      key: exercise,
      type: 'exercise',
      title: text(`exerciseTitles:${exercise}`),
      description: text(`exerciseDescriptions:${exercise}`),
      photo: `${assets}images/exercises/${exercise}.webp`,
      video: `${assets}videos/exercises/${exercise}.mp4`,
      ...measure(exercise),
    })),
  };
}

/** Most stretches are held on one side, then on the other. */
function measure(exercise: ExerciseKey) {
  if (exercise.endsWith('stretch')) return { duration: 60 };
  return exercise === 'plank' ? { duration: 30 } : { reps: 10 };
}
