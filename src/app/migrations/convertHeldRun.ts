import { now } from '@zuroruride/ru-duzav/time';
import { subSeconds } from 'date-fns';
import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { ActivityTypes, RunTypes, WorkoutDevices, WorkoutSavingTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { CurrentRunResult } from '@/records/run';
import type { CurrentWorkout, WorkoutAttributes } from '@/records/workout';
import { getLocationMode } from '@/utils/run/getLocationMode';

/** An unfinished workout, as versions before 1.10.10 stored it. */
interface OldWorkout
  extends Pick<CurrentWorkout, 'workout' | 'status' | 'length'>,
    Pick<WorkoutAttributes, 'name' | 'type'> {
  day: number;
  week: number;
  id?: number;
  completed: boolean;
  isFirstRun?: boolean;
}

/** The fields that said in those versions what kind of run a finished one was. */
interface OldRunResult {
  isFirstRun?: boolean;
  isFreeRun?: boolean;
  attributes?: Partial<WorkoutAttributes> & { isAssessment?: boolean };
}

/** Converts the workout that was unfinished when the app was updated, unless that has been done already. */
export function* convertCurrentWorkout(): SagaGenerator<void> {
  const held: CurrentWorkout | OldWorkout | null = yield* select(selectors.workouts.getCurrentWorkout);
  if (!held || !isOldWorkout(held)) return;
  const { name, type, day, week, id: workoutId, workout, status, length, completed, isFirstRun } = held;
  const planId = yield* select(selectors.workoutsPlan.getPlanId);
  const converted: CurrentWorkout = {
    attributes: { name, type, day, week, workoutId, planId, ...(yield* getRecording()) },
    workout,
    status,
    length,
    isCompleted: completed,
    activityType: isFirstRun ? ActivityTypes.FIRST_RUN : ActivityTypes.PLAN_RUN,
    runType: RunTypes.RUN,
  };
  yield* put(actions.workouts.setCurrentWorkout(converted, true));
}

const isOldWorkout = (workout: CurrentWorkout | OldWorkout): workout is OldWorkout =>
  !('attributes' in workout);

/** An old workout doesn't say whether it is the assessment run. Only the newly fetched plan does. */
export function* takeActivityFromPlan(): SagaGenerator<void> {
  const workout = yield* select(selectors.workouts.getCurrentWorkout);
  if (!workout || workout.activityType !== ActivityTypes.PLAN_RUN) return;
  const { day = -1, week = -1 } = workout.attributes;
  const planDay = yield* select(selectors.workoutsPlan.getWorkoutFromDayWeek(day, week));
  if (!planDay?.activityType) return;
  yield* put(actions.workouts.setCurrentWorkout({ ...workout, activityType: planDay.activityType }, true));
}

/** Converts a finished run that wasn't saved before the app was updated. */
export function* convertRunResult(): SagaGenerator<void> {
  const held: Partial<CurrentRunResult> | undefined = yield* select(selectors.run.getCurrentRunResult);
  if (!held || held.savingType) return;
  const end = now();
  yield* put(
    actions.run.updateCurrentRunResults({
      attributes: { name: '', ...held.attributes, ...(yield* getRecording()) },
      activityType: findActivity(held),
      runType: RunTypes.RUN,
      startDate: subSeconds(end, held.totalTime ?? 0).toISOString(),
      endDate: end.toISOString(),
      savingType: WorkoutSavingTypes.WORKOUT,
    }),
  );
}

function findActivity({ isFirstRun, isFreeRun, attributes }: OldRunResult) {
  if (isFirstRun) return ActivityTypes.FIRST_RUN;
  if (isFreeRun) return ActivityTypes.FREE_RUN;
  return attributes?.isAssessment ? ActivityTypes.ASSESSMENT_RUN : ActivityTypes.PLAN_RUN;
}

function* getRecording() {
  const useTreadmill = yield* select(selectors.user.getUseTreadmill);
  return { mode: getLocationMode(useTreadmill), device: WorkoutDevices.APP };
}
