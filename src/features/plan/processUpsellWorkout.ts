import { ActivityTypes, WorkoutDayTypes, WorkoutSectionTypes, WorkoutStatus } from '@/constants/workout';
import type { PlanDay, WorkoutExercise } from '@/records/plan';
import type { ServedExercise, ServedPlanDay } from '@/records/servedPlan';
import { repeat } from './repeat';

/** A day of rest, made into a workout for those who want one. The server sends its texts in the person's language. */
export function processUpsellWorkout({
  exercises = [],
  rounds,
  workouts: _none,
  ...day
}: ServedPlanDay): PlanDay {
  const doOnce = () => exercises.flatMap((exercise) => repeat(exercise.rounds, () => prepare(exercise)));
  return {
    ...day,
    title: typeof day.title === 'string' ? day.title : undefined,
    type: WorkoutDayTypes.UPSELL,
    status: day.status ?? WorkoutStatus.PENDING,
    activityType: ActivityTypes.WORKOUT_UPSELL,
    workouts: {
      workout: { type: WorkoutSectionTypes.RUNNING, exercises: repeat(rounds, doOnce).flat() },
    },
  };
}

function prepare({
  description = '',
  rounds: _spelledOut,
  video,
  ...exercise
}: ServedExercise): WorkoutExercise {
  return {
    ...exercise,
    video: typeof video === 'string' ? video : undefined,
    steps: description
      .split(lineBreaks)
      .map((step) => step.trim().replace(stepNumber, ''))
      .filter(Boolean),
  };
}

/** Some descriptions hold the letters "\r\n" in place of the line break that they stand for. */
const lineBreaks = /(?:\\r\\n|\r\n)+/;
/** Finds the "1." of a step, but not that of "1.5 minutes". */
const stepNumber = /^\d+\.(?!\d)\s*/;
