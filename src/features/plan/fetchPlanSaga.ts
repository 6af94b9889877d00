import { call, put, type SagaGenerator, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Api } from '@/api/Api';
import { TarvoAlertTypes } from '@/constants/alerts';
import { PLAN_WEEKS } from '@/constants/plan';
import type { TrainingPlanGroup } from '@/constants/user';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { getScreenKey, popToTopAndGoBack } from '@/navigation/navigationService';
import { BottomModal } from '@/overlays/BottomModal';
import { ManualError } from '@/utils/ManualError';
import { askForPlan } from './askForPlan';
import { handleFetchPlan } from './handleFetchPlan';
import { handleIncomingFutureWorkoutPlanUnsafe } from './handleIncomingFutureWorkoutPlanUnsafe';
import { handleIncomingWorkoutPlanUnsafe } from './handleIncomingWorkoutPlanUnsafe';
import { inTurn } from './inTurn';
import { sendChange } from './sendChange';

const { changeTrainingPlanGroup, getFuturePlan, refreshDay, rescheduleWeek, setWorkouts } =
  actions.workoutsPlan;

/**
 * Fetches the next plan, and makes the changes that a person asks for: another kind of plan, or other training days.
 */
export function* fetchPlanSaga() {
  yield* takeLatest(setWorkouts, requestCues);
  yield* takeLatest(getFuturePlan, untilSignedOut(handleGetFuturePlan));
  yield* takeEvery(changeTrainingPlanGroup, untilSignedOut(handleChangeTrainingPlanGroup));
  yield* takeEvery(rescheduleWeek, untilSignedOut(handleRescheduleWeek));
}

function* requestCues() {
  yield* put(actions.audioCues.requestDownload());
}

function* handleGetFuturePlan(): SagaGenerator<void> {
  try {
    const { data } = yield* askForPlan('next', Api.getFuturePlan);
    yield* call(handleIncomingFutureWorkoutPlanUnsafe, data);
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_rp', TarvoAlertTypes.UNASKED));
  }
}

/**
 * Switches to another plan. Then the sheet in which it was chosen is closed, and the person is led home. If they have
 * closed the sheet in the meantime, they stay where they are.
 */
function* handleChangeTrainingPlanGroup({
  payload: group,
}: ReturnType<typeof changeTrainingPlanGroup>): SagaGenerator<void> {
  const sheet = BottomModal.current();
  const screen = getScreenKey();
  sheet.setLoading(true);
  yield* put(actions.ui.setOnSync.trainingPlanGroupChange(true, { trainingPlanGroup: group }));
  try {
    yield* inTurn(() => changeGroup(group));
    if (!sheet.isOpen()) return;
    sheet.close();
    if (getScreenKey() === screen) popToTopAndGoBack();
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_rp'));
  } finally {
    yield* put(actions.ui.setOnSync.trainingPlanGroupChange(false));
    sheet.setLoading(false);
  }
}

function* changeGroup(group: TrainingPlanGroup): SagaGenerator<void> {
  yield* sendChange(['current'], () => Api.postTrainingPlanGroupChange(group), 'unexpected_rp');
  yield* put(actions.user.manuallyUpdateUser({ training_group: group }));
  yield* put(actions.workoutsPlan.setFuturePlan({}));
  yield* put(actions.workoutsPlan.dropPlan());
  yield* put(actions.user.refreshClientDetails());
  // If this fails, the plan's page says so, and has a button to try again.
  yield* call(handleFetchPlan);
  Analytics.maybeLogCustomEvent(AnalyticsEvents.PLAN_SELECTED, { trainingPlanGroup: group });
}

function* handleRescheduleWeek({ payload: days }: ReturnType<typeof rescheduleWeek>): SagaGenerator<void> {
  const sheet = BottomModal.current();
  const week = yield* select(selectors.workoutsPlan.getSelectedWeek);
  yield* put(actions.ui.setOnSync.reschedule());
  try {
    yield* inTurn(() => moveWorkouts(week, days));
    sheet.close();
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'somethingWentWrong'));
  } finally {
    yield* put(actions.ui.setOnSync.reschedule(false));
  }
}

/** The weeks of the next plan follow those of the current one, but each plan counts its own from 1. */
function* moveWorkouts(week: number, days: number[]): SagaGenerator<void> {
  const { getPlanId, getFuturePlanId } = selectors.workoutsPlan;
  const planId = yield* select(week < PLAN_WEEKS ? getPlanId : getFuturePlanId);
  if (!planId) throw new ManualError('somethingWentWrong');
  const { plan } = yield* sendChange(
    [week < PLAN_WEEKS ? 'current' : 'next'],
    () => Api.rescheduleWeek(planId, (week % PLAN_WEEKS) + 1, days),
    'somethingWentWrong',
  );
  const daysRescheduled = days.join(',');
  Analytics.maybeLogCustomEvent(AnalyticsEvents.WORKOUT_DAYS_CHANGE, {
    selectedWeek: week + 1,
    daysRescheduled,
  });
  if (!plan) {
    yield* put(week < PLAN_WEEKS ? refreshDay(true) : getFuturePlan());
    return;
  }
  // Overnight the next plan can have become the current one.
  if (planId === (yield* select(getPlanId))) {
    yield* call(handleIncomingWorkoutPlanUnsafe, plan);
  } else if (planId === (yield* select(getFuturePlanId))) {
    yield* call(handleIncomingFutureWorkoutPlanUnsafe, plan);
  }
}
