import { call, put, type SagaGenerator, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Api } from '@/api/Api';
import { takeUntilDone } from '@/api/offlineQueue';
import { LevelChangeTrigger } from '@/constants/plan';
import type { WorkoutStatus } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import type { PlanDayReference } from '@/records/workout';
import { createDayTag } from '@/utils/dates';
import { handleApiError } from '@/utils/handleApiError';
import { findPlanPosition } from '@/utils/plan/planPosition';
import { completeDay } from './completeDay';
import { inTurn } from './inTurn';
import { moveToToday } from './moveToToday';
import { resetPlan } from './resetPlan';
import { takeEarnedLevel } from './takeEarnedLevel';

const { changeLevel, completeToday, markOutdated, saveUpsellWorkout, updateStatus } = actions.workoutsPlan;

/** Ticks what is done of the plan, and changes its level. */
export function* miscPlanSaga() {
  yield* takeUntilDone(updateStatus, handleUpdateStatus, {
    getUuid: ({ payload }) => `status of ${payload.statusId}`,
    failure: 'unexpected_status',
    isAwaited: true,
  });
  yield* takeLatest(saveUpsellWorkout, untilSignedOut(handleSaveUpsellWorkout));
  yield* takeEvery(changeLevel, untilSignedOut(handleChangeLevel));
  yield* takeLatest(completeToday, handleCompleteToday);
}

/** Tells the server that a saved run was the workout of a plan day, and then ticks that day. */
function* handleUpdateStatus({ payload }: ReturnType<typeof updateStatus>): SagaGenerator<void> {
  const { statusId, attributes, status } = payload;
  const planId = attributes.planId ?? (yield* select(selectors.workoutsPlan.getPlanId));
  const { data } = yield* call(Api.updateWorkoutStatus, statusId, attributes.workoutId, planId, status);
  handleApiError(data, 'unexpected_status');
  yield* call(tickDay, attributes, status);
  // With the day done, the run counts for the streak.
  yield* put(actions.streaks.refreshStreaks());
}

/** Saves a workout of a day of rest, and then closes its player, unless the person has left that before. */
function* handleSaveUpsellWorkout({ payload }: ReturnType<typeof saveUpsellWorkout>): SagaGenerator<void> {
  const { attributes, status } = payload;
  const workout = yield* select(selectors.workouts.getCurrentWorkout);
  yield* put(markOutdated('current'));
  try {
    const planId = attributes.planId ?? (yield* select(selectors.workoutsPlan.getPlanId));
    const { data } = yield* call(Api.saveUpsellWorkout, attributes.workoutId, planId, status);
    if (workout) {
      const { activityType, workout: sections } = workout;
      const eventType = AnalyticsEvents.ACTIVITY_SAVED;
      const event = { eventType, activityType, workout: sections };
      yield* put(actions.workouts.handleActivityFinishedEvent(event));
    }
    handleApiError(data, 'unexpected_status');
    yield* call(tickDay, attributes, status);
    yield* put(markOutdated('current', false));
    const current = yield* select(selectors.workouts.getCurrentWorkout);
    if (current?.attributes === workout?.attributes) yield* put(actions.run.leavePostRun());
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_status'));
  }
}

/**
 * Ticks a day of the stored plan. If the runner has another plan by now, that has another workout in the same place.
 */
function* tickDay({ day, week, planId }: PlanDayReference, status: WorkoutStatus): SagaGenerator<void> {
  const heldId = yield* select(selectors.workoutsPlan.getPlanId);
  if (day === undefined || week === undefined || (planId !== undefined && planId !== heldId)) return;
  yield* put(actions.workoutsPlan.updateWorkout(day, week, { status }));
  yield* put(actions.appleWatch.createPendingWorkout());
}

function* handleChangeLevel({ payload }: ReturnType<typeof changeLevel>): SagaGenerator<void> {
  const { level, trigger, onDone, withPopUp, force, runId } = payload;
  if (trigger === LevelChangeTrigger.FIRST_RUN) {
    yield* put(actions.firstRun.setPendingRunId(runId));
    yield* put(actions.firstRun.setEarnedLevel(level));
    onDone?.(yield* call(takeEarnedLevel));
    return;
  }
  let isChanged = true;
  try {
    yield* inTurn(() => switchLevel(level, trigger, force));
  } catch (error) {
    isChanged = false;
    if (withPopUp) yield* put(actions.ui.handleError(error, 'unexpected_change_level'));
  }
  onDone?.(isChanged);
}

function* switchLevel(level: number, trigger: LevelChangeTrigger, force: boolean): SagaGenerator<void> {
  const current = yield* select(selectors.workoutsPlan.getCurrentLevel);
  if (level === current && !force) return;
  yield* put(actions.ui.setOnSync.workouts());
  try {
    yield* call(resetPlan, level, trigger);
    // What a person chooses counts more than what their first run has shown.
    yield* put(actions.firstRun.setEarnedLevel(undefined));
  } finally {
    yield* put(actions.ui.setOnSync.workouts(false));
  }
}

/** If the run is of an earlier day, and the phone has no plan for that day any more, nothing is ticked. */
function* handleCompleteToday({ payload: { convertWorkoutId, day } }: ReturnType<typeof completeToday>) {
  if (day === createDayTag()) {
    yield* call(moveToToday);
    yield* call(completeDay, yield* select(selectors.workoutsPlan.getCurrentDay), convertWorkoutId);
    return;
  }
  const startDay = yield* select(selectors.workoutsPlan.getFetchDate);
  const position = findPlanPosition(day, startDay, yield* select(selectors.workoutsPlan.getWorkouts));
  if (position) yield* call(completeDay, position, convertWorkoutId);
}
