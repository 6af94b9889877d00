import { call, put, type SagaGenerator, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { DAYS_IN_WEEK } from '@/constants/plan';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { withOutcome } from '@/core/workflows/outcomeOf';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { Routes } from '@/navigation/routes';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { dayDifferenceFromNowInFormat } from '@/utils/dates';
import { handleApiError } from '@/utils/handleApiError';
import { ManualError } from '@/utils/ManualError';
import { getRequestStatus } from '@/utils/requestErrors';
import { handleFetchPlan } from './handleFetchPlan';
import { moveToToday } from './moveToToday';
import { takeEarnedLevel } from './takeEarnedLevel';

const { checkPlanStatus, refreshDay } = actions.workoutsPlan;

/** Keeps the stored plan in step with the calendar and with the server. */
export function* refreshDaySaga() {
  yield* takeLeading(refreshDay, untilSignedOut(withOutcome(handleRefreshDay)));
  yield* takeLeading(checkPlanStatus, untilSignedOut(handleCheckPlanStatus));
  yield* takeLatest(actions.network.setConnected, fetchMissingPlan);
}

/** Before the first run there is no plan to follow. */
function* handleRefreshDay({ payload: isForced }: ReturnType<typeof refreshDay>): SagaGenerator<boolean> {
  if (!(yield* select(selectors.user.isFirstRunCompleted))) return true;
  yield* call(moveToToday);
  const earnedLevel = yield* select(selectors.firstRun.getEarnedLevel);
  if (earnedLevel !== undefined) return yield* call(takeEarnedLevel);
  const isPreparing = yield* select(selectors.workoutsPlan.isPreparingPlan);
  if (isForced || isPreparing || !(yield* call(isPlanForToday))) return yield* call(handleFetchPlan);
  yield* put(checkPlanStatus());
  return true;
}

function* isPlanForToday() {
  const weeks = yield* select(selectors.workoutsPlan.getWorkouts);
  const startDay = yield* select(selectors.workoutsPlan.getFetchDate);
  return weeks && startDay && dayDifferenceFromNowInFormat(startDay) < DAYS_IN_WEEK * weeks.length;
}

/** The plan can have been changed on another phone, or by the end of the last one. */
function* handleCheckPlanStatus(): SagaGenerator<void> {
  const isFirstRunCompleted = yield* select(selectors.user.isFirstRunCompleted);
  const weeks = yield* select(selectors.workoutsPlan.getWorkouts);
  if (!isFirstRunCompleted || !weeks?.length) return;
  try {
    const { data: reply } = yield* call(Api.getPlanStatus);
    handleApiError(reply);
    const { id, starts_at_local_time } = reply.data ?? {};
    if (typeof id !== 'number') throw new ManualError('Workout Plan ID is undefined in status', true);
    const heldId = yield* select(selectors.workoutsPlan.getPlanId);
    const heldStart = yield* select(selectors.workoutsPlan.getFetchDate);
    if (id !== heldId || starts_at_local_time?.slice(0, 10) !== heldStart) yield* put(refreshDay(true));
  } catch (error) {
    if (getRequestStatus(error) === 404) yield* put(refreshDay(true));
    else yield* put(actions.app.tryLogHandledCriticalError(new CriticalHandledError(error)));
  }
}

/** Somebody may be looking at a page without a plan, or without a workout for today. */
function* fetchMissingPlan({ payload: isConnected }: ReturnType<typeof actions.network.setConnected>) {
  const isPreparing = yield* select(selectors.workoutsPlan.isPreparingPlan);
  const isMissing = isPreparing || !(yield* call(isPlanForToday));
  if (isConnected && isMissing) yield* put(actions.app.refreshHome([Routes.PlanTab]));
}
