import type { Genders } from '@/constants/user';
import { ActivityTypes, WorkoutDayTypes, WorkoutStatus } from '@/constants/workout';
import type { PlanDay } from '@/records/plan';
import type { ServedExercise, ServedPlanDay } from '@/records/servedPlan';
import { adjustFirstRunType, adjustFirstRunWorkoutDuration } from '@/utils/plan/firstRun';
import { buildAssetUrl } from '@/utils/urls';
import { processRunningWorkout } from './processRunningWorkout';

/**
 * The first run doesn't come from the server: the phone makes it. If it replaces an earlier one, it keeps what the
 * runner chose there: to run or to walk, and for how long.
 */
export function createFirstRun(gender: Genders, earlier?: PlanDay): PlanDay {
  const firstRun = processRunningWorkout(describeFirstRun(), gender, ActivityTypes.FIRST_RUN);
  if (earlier?.pickedRunType) adjustFirstRunType(firstRun, earlier.pickedRunType);
  const seconds = earlier?.workouts.workout?.exercises[0]?.duration;
  if (seconds) adjustFirstRunWorkoutDuration(firstRun, seconds);
  return firstRun;
}

/** The first run in the form in which the server sends the other days. */
const describeFirstRun = (): ServedPlanDay => ({
  key: 'first_run',
  type: WorkoutDayTypes.WORKOUT,
  status: WorkoutStatus.PENDING,
  description: 'first_run',
  isFirstRun: true,
  workouts: {
    warm_up: {
      reps: 1,
      exercises: [
        stretch(166, 'neck_rolls', '342546880', '342989480'),
        stretch(167, 'shoulder_rolls', '342552444', '343220312'),
        stretch(168, 'hip_circles', '464956239', '464956000'),
        stretch(169, 'knee_circles', '464957363', '464957224'),
        stretch(170, 'ankle_circles', '342452530', '342237712'),
      ],
    },
    workout: { reps: 1, exercises: [run] },
    cooldown: {
      reps: 1,
      exercises: [
        stretch(172, 'hamstring_stretch', '342542524', '342976756'),
        stretch(173, 'quad_stretch', '342550421', '343210678'),
        stretch(174, 'hip_flexor_stretch', '342543982', '342977291'),
        stretch(175, 'butterfly_stretch', '347032945', '346346037'),
        stretch(176, 'biceps_stretch', '342457453', '342249455'),
      ],
    },
  },
});

const run: ServedExercise = {
  id: 6910,
  key: 'first_fast_walking',
  type: 'exercise',
  title: 'frRunning',
  short_description: 'walk_run_no_rest',
  attributes: { walking_pace: '100', exercise_duration: '10 mins' },
  measures: { duration: 600 },
  hr_zone: 2,
  perceived_exertion: 2,
  needs_location: true,
};

const stretch = (id: number, key: string, male: string, female: string): ServedExercise => ({
  id,
  key,
  type: 'exercise',
  title: key,
  measures: { reps: 10 },
  video: { male: filmed(male), female: filmed(female) },
});

const filmed = (name: string) => buildAssetUrl(`videos/exercises/${name}.mp4`);
