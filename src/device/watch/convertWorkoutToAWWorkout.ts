import { ActivityTypes, WorkoutMeasureTypes, WorkoutStatus } from '@/constants/workout';
import { t } from '@/locales';
import type { PlanDay, WorkoutExercise } from '@/records/plan';
import type { AWExercise, AWWorkout } from '@/records/watch';
import { addDaysToTarvoDate, createDayTag } from '@/utils/dates';
import { getWorkoutIndex } from '@/utils/plan/getWorkoutIndex';

const { DURATION, DISTANCE, REPS, BENCHMARK, PACE } = WorkoutMeasureTypes;

/** The id of a workout that is no day of a plan. */
export const NO_PLAN_DAY = 999;

/** A plan day as the watch shows it. */
export function convertWorkoutToAWWorkout(day: PlanDay, planStartDay?: string): AWWorkout {
  const { name = '', activityType, status, id = NO_PLAN_DAY } = day;
  const isOfPlan = Boolean(planStartDay) && activityType !== ActivityTypes.FIRST_RUN;
  return {
    day: isOfPlan ? addDaysToTarvoDate(planStartDay, getWorkoutIndex(day)) : createDayTag(),
    name,
    activityType,
    isCompleted: status === WorkoutStatus.COMPLETED,
    id: isOfPlan ? id : NO_PLAN_DAY,
    sections: Object.entries(day.workouts)
      .map(([kind, { exercises }]) => ({
        name: t.dynamic(`workoutsView:${kind}`),
        exercises: exercises.filter(isValidExercise).map(convertExercise),
      }))
      .filter(({ exercises }) => exercises.length > 0),
  };
}

type MeasuredExercise = WorkoutExercise & { measure: WorkoutMeasureTypes };

function convertExercise(exercise: MeasuredExercise): AWExercise {
  const measure = getMeasure(exercise);
  return {
    name: exercise.name || exercise.title,
    measure,
    targetValue: getTargetValue(exercise, measure),
    targetHZ: exercise.hr_zone,
    description: exercise.description,
    steps: exercise.steps,
    videoUrl: exercise.video,
  };
}

/** Whether the watch can tell when the exercise is done. */
export function isValidExercise(exercise: WorkoutExercise): exercise is MeasuredExercise {
  const { measure, duration, distance } = exercise;
  if (measure !== BENCHMARK && measure !== PACE) return measure !== undefined;
  return typeof duration === 'number' || typeof distance === 'number';
}

/** The watch can't measure a pace or a benchmark, so it counts the time or the distance of the exercise instead. */
export function getMeasure({ measure, duration, distance }: MeasuredExercise): AWExercise['measure'] {
  if (measure === BENCHMARK && typeof distance === 'number') return DISTANCE;
  if (measure === BENCHMARK) return typeof duration === 'number' ? DURATION : REPS;
  if (measure === PACE) return typeof duration === 'number' ? DURATION : DISTANCE;
  return measure;
}

export const getTargetValue = (exercise: WorkoutExercise, measure: AWExercise['measure']) =>
  exercise[measure] || 0;
