import { RunTypes, WorkoutMeasureTypes } from '@/constants/workout';
import { t } from '@/locales';
import type { PlanDay } from '@/records/plan';
import { formatDurationFromSeconds } from '@/utils/durations';

const getMainExercise = (day: PlanDay) => day.workouts.workout?.exercises[0];

/** Makes the first run last so many seconds, in place. */
export function adjustFirstRunWorkoutDuration(day: PlanDay, seconds: number) {
  const exercise = getMainExercise(day);
  if (!exercise) return;
  exercise.duration = seconds;
  exercise.measure = WorkoutMeasureTypes.DURATION;
  exercise.description = t('exerciseDescriptions:walk_run_no_rest', {
    exercise_duration: formatDurationFromSeconds(seconds),
  });
}

/** Makes the first run a run or a walk, in place. */
export function adjustFirstRunType(day: PlanDay, runType: RunTypes) {
  day.pickedRunType = runType;
  const exercise = getMainExercise(day);
  if (!exercise) return;
  const isWalk = runType === RunTypes.WALK;
  day.name = t(isWalk ? 'workoutTitles:first_walk' : 'workoutTitles:first_run');
  exercise.titleKey = isWalk ? 'walking' : 'frRunning';
  exercise.title = t(isWalk ? 'exerciseTitles:walking' : 'exerciseTitles:frRunning');
}
