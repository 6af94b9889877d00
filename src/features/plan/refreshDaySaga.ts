import { call, put, type SagaGenerator, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { DAYS_IN_WEEK } from '@/constants/plan';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { withOutcome } from '@/core/workflows/outcomeOf';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { dayDifferenceFromNowInFormat } from '@/utils/dates';
import { handleApiError } from '@/utils/handleApiError';
import { ManualError } from '@/utils/ManualError';
import { getRequestStatus } from '@/utils/requestErrors';
import { fetchPlanUnsafe, handleFetchPlan } from './handleFetchPlan';
import { moveToToday } from './moveToToday';
import { takeEarnedLevel } from './takeEarnedLevel';

const { checkPlanStatus, refreshDay } = actions.workoutsPlan;

/** Keeps the stored plan in step with the calendar and with the server. */
export function* refreshDaySaga() {
  yield* takeLeading(refreshDay, untilSignedOut(withOutcome(handleRefreshDay)));
  yield* takeLeading(checkPlanStatus, untilSignedOut(handleCheckPlanStatus));
  yield* takeLatest(actions.user.manuallyUpdateUser, followCalendar);
}

/** Before the first run there is no plan to follow. */
function* handleRefreshDay({ payload: isForced }: ReturnType<typeof refreshDay>): SagaGenerator<boolean> {
  if (!(yield* select(selectors.user.isFirstRunCompleted))) return true;
  yield* call(moveToToday);
  // When the home screen forces a refresh, it asks for the next plan by itself.
  if (!isForced) yield* call(refreshNextPlan);
  const earnedLevel = yield* select(selectors.firstRun.getEarnedLevel);
  if (earnedLevel !== undefined) return yield* call(takeEarnedLevel);
  if (!(yield* call(isPlanOfUse))) return yield* call(handleFetchPlan);
  yield* put(checkPlanStatus());
  return true;
}

/** Fetches the next plan again if it is out of date, or if the language was changed without internet. */
function* refreshNextPlan() {
  const { next } = yield* select(selectors.workoutsPlan.getOutdated);
  const facts = yield* select(selectors.workoutsPlan.getFuturePlanFacts);
  const language = yield* select(selectors.user.getLocale);
  if (next > 0 || (facts && facts.language !== language)) yield* put(actions.workoutsPlan.getFuturePlan());
}

/** Whether the stored plan can be used: it isn't out of date, includes today, and is in the person's language. */
export function* isPlanOfUse() {
  const isPreparing = yield* select(selectors.workoutsPlan.isPreparingPlan);
  const { current } = yield* select(selectors.workoutsPlan.getOutdated);
  const weeks = yield* select(selectors.workoutsPlan.getWorkouts);
  const startDay = yield* select(selectors.workoutsPlan.getFetchDate);
  if (isPreparing || current > 0 || !weeks || !startDay) return false;
  const language = yield* select(selectors.workoutsPlan.getLanguage);
  const isForToday = dayDifferenceFromNowInFormat(startDay) < DAYS_IN_WEEK * weeks.length;
  return isForToday && language === (yield* select(selectors.user.getLocale));
}

/**
 * Finds out whether the server has another plan by now: it may have been changed on another phone, or the last one has
 * ended.
 */
function* handleCheckPlanStatus(): SagaGenerator<void> {
  const isFirstRunCompleted = yield* select(selectors.user.isFirstRunCompleted);
  const weeks = yield* select(selectors.workoutsPlan.getWorkouts);
  if (!isFirstRunCompleted || !weeks?.length) return;
  try {
    const isToldLately = yield* select(selectors.workoutsPlan.isToldLately);
    yield* call(isToldLately ? compareStatus : fetchSilently);
  } catch (error) {
    if (getRequestStatus(error) === 404) yield* put(refreshDay(true));
    else yield* put(actions.app.tryLogHandledCriticalError(new CriticalHandledError(error)));
  }
}

function* compareStatus(): SagaGenerator<void> {
  const { data: reply } = yield* call(Api.getPlanStatus);
  handleApiError(reply);
  const { id, starts_at_local_time } = reply.data ?? {};
  if (typeof id !== 'number') throw new ManualError('Workout Plan ID is undefined in status', true);
  const heldId = yield* select(selectors.workoutsPlan.getPlanId);
  const heldStart = yield* select(selectors.workoutsPlan.getFetchDate);
  if (id !== heldId || starts_at_local_time?.slice(0, 10) !== heldStart) yield* put(refreshDay(true));
}

/** Fetches the plans themselves: the status would not tell which days were moved or done. */
function* fetchSilently(): SagaGenerator<void> {
  yield* call(fetchPlanUnsafe);
  const isNextHeld = (yield* select(selectors.workoutsPlan.getFuturePlanId)) !== null;
  const isNextOnItsWay = (yield* select(selectors.workoutsPlan.getOutdated)).next > 0;
  if (isNextHeld && !isNextOnItsWay) yield* put(actions.workoutsPlan.getFuturePlan());
}

/** With another time zone or first day of the week, the server may have another plan for today than the phone. */
function* followCalendar({ payload }: ReturnType<typeof actions.user.manuallyUpdateUser>) {
  const isHeld = Boolean(yield* select(selectors.workoutsPlan.getWorkouts));
  if (!isHeld || (!payload.timezone && !payload.week_start_day)) return;
  yield* put(actions.workoutsPlan.markOutdated('current'));
  yield* put(refreshDay());
}
