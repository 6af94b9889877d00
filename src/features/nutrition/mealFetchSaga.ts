import { now } from '@zuroruride/ru-duzav/time';
import { startOfISOWeek } from 'date-fns';
import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { TarvoAlertTypes } from '@/constants/alerts';
import { MEAL_PLAN_WEEKS, nutritionPlanStatus } from '@/constants/nutrition';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { askUntilCurrent } from '@/core/workflows/askUntilCurrent';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import type { ServedMeal } from '@/records/nutrition';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { createDayTag, toTarvoDate } from '@/utils/dates';
import { handleApiError } from '@/utils/handleApiError';
import { isRecent } from '@/utils/isRecent';
import { getTodaysWeekIndex } from '@/utils/plan/planPosition';
import { findUnsentAnswers } from './foodAnswersSaga';
import { processMeal } from './processMeal';

const {
  fetchMeals,
  refreshDay,
  setCurrentDay,
  setExpired,
  setIsFailed,
  setMeals,
  setOutdated,
  setPreparingMeals,
} = actions.nutrition;
const { FAILED, GENERATED, NEED_QUIZ, PREPARING } = nutritionPlanStatus;

/** Keeps the meal plan in step with the calendar and with the server. */
export function* mealFetchSaga() {
  yield* takeLatest(fetchMeals, untilSignedOut(handleFetchMeals));
  yield* takeLatest(refreshDay, handleRefreshDay);
  yield* takeLatest([actions.network.setConnected, actions.user.updateUserProfileData], fetchMissingPlan);
}

/**
 * While a plan is being prepared, it is asked for even if the profile says that the person wants none: the profile may
 * be older.
 */
function* handleRefreshDay({ payload: isForced }: ReturnType<typeof refreshDay>) {
  const isPreparing = yield* select(selectors.nutrition.getIsPreparingMeals);
  if (!isPreparing && !(yield* select(selectors.user.getWantsMeals))) return;
  yield* call(moveToToday);
  if (isForced) yield* put(setOutdated());
  if (isForced || (yield* call(isPlanDue))) yield* put(fetchMeals(!isForced));
}

/**
 * Moves to today's place in the plan. Before the plan begins, that is its first day. After its end, the place stays as
 * it was, and the plan counts as expired.
 */
function* moveToToday(): SagaGenerator<void> {
  const startDay = yield* select(selectors.nutrition.getFetchDate);
  if (!startDay || !(yield* select(selectors.nutrition.getMeals))) return;
  const todaysPlace = getTodaysWeekIndex(startDay);
  const hasEnded = todaysPlace.week >= MEAL_PLAN_WEEKS;
  if (hasEnded !== (yield* select(selectors.nutrition.getIsExpired))) yield* put(setExpired(hasEnded));
  const held = yield* select(selectors.nutrition.getCurrentDay);
  const { day, week } = hasEnded ? held : todaysPlace;
  const dateTag = createDayTag();
  if (dateTag === held.dateTag && day === held.day && week === held.week) return;
  yield* put(setCurrentDay({ day, week, dateTag }));
}

/** Whether the plan has to be fetched: it is missing or may be out of date, and no request is under way. */
function* isPlanDue(): SagaGenerator<boolean> {
  const isFetching = (yield* select(selectors.ui.getOnSync.nutrition)).loading;
  const isHeld = (yield* select(selectors.nutrition.getMeals)) !== undefined;
  return !isFetching && (!isHeld || (yield* select(selectors.nutrition.getIsOutdated)));
}

/**
 * Tries again when the internet is back or a profile has come. If the plan could not be fetched, somebody may be
 * looking at a page that promises it soon. And only the profile says whether a plan was asked for on another phone.
 */
function* fetchMissingPlan() {
  const isOffline = (yield* select(selectors.network.getNetworkStatus)) === false;
  const isRunning = yield* select(selectors.run.getSuspendInterruptions);
  const isSigningIn = (yield* select(selectors.ui.getOnSync.session)).loading;
  if (isOffline || isRunning || isSigningIn) return;
  yield* call(handleRefreshDay, refreshDay());
}

function* handleFetchMeals({ payload: isSilent }: ReturnType<typeof fetchMeals>): SagaGenerator<void> {
  const isAwaited = yield* call(isWaitedFor, isSilent);
  yield* put(actions.ui.setOnSync.nutrition(true, { isSilent: !isAwaited }));
  try {
    yield* call(fetchPlan);
  } catch (error) {
    yield* put(
      (yield* call(isWaitedFor, isSilent))
        ? actions.ui.handleError(error, 'unexpected_meals', TarvoAlertTypes.UNASKED)
        : actions.app.tryLogHandledCriticalError(new CriticalHandledError(error)),
    );
  } finally {
    yield* put(actions.ui.setOnSync.nutrition(false));
  }
}

/**
 * Whether people see that the plan is being fetched, and are told if that fails. A silent fetch does neither, unless
 * there is no plan to look at.
 */
function* isWaitedFor(isSilent: boolean): SagaGenerator<boolean> {
  return !isSilent || (yield* select(selectors.nutrition.getMeals)) === undefined;
}

function* fetchPlan(): SagaGenerator<void> {
  const { data: reply } = yield* askUntilCurrent(Api.getMeals, findWhatMatters);
  handleApiError(reply, 'unexpected_meals', true, false);
  const { data: meals = [], started_at } = reply ?? {};
  const isOld = yield* select(isOldPlan, meals);
  const status = (yield* select(ignoresAnswers, reply?.status, isOld)) ? undefined : reply?.status;
  if (status === GENERATED && meals.length > 0) {
    yield* call(takePlan, meals, started_at);
  } else if (status === FAILED || (yield* select(isOverdue, patience))) {
    yield* call(handleFailedPlan);
  } else if (status === NEED_QUIZ) {
    yield* put(setPreparingMeals(false));
    yield* put(actions.user.setWantsMeals(false));
  } else if (status === PREPARING || status === GENERATED) {
    yield* put(setPreparingMeals(true));
    yield* put(actions.user.setWantsMeals(true));
  }
}

/**
 * Whether the server hasn't looked at the latest answers yet: it doesn't know of the allergy, says that nothing was
 * answered, or sends the old plan. If it has failed to make a plan, it has looked at them.
 */
function ignoresAnswers(state: RootState, status: string | number | undefined, isOld: boolean) {
  if (selectors.nutrition.hasUnheardAllergy(state)) return true;
  if (status === NEED_QUIZ) return selectors.nutrition.getWithdrawnAt(state) !== undefined;
  return isOld && status !== FAILED;
}

const hour = 60 * 60_000;
/** If there is no new plan after a day, there won't be one. */
const patience = 24 * hour;

/**
 * Whether this is the old plan, in whose place a new one was asked for. If the server still sends it after an hour, it
 * has found nothing to change, and the plan is good again. Not so if an allergy was named: a mistake could do harm.
 */
function isOldPlan(state: RootState, meals: readonly ServedMeal[]) {
  const { getWithdrawnMeal, hasNamedAllergy } = selectors.nutrition;
  const hasOldMeal = meals.some(({ id }) => String(id) === String(getWithdrawnMeal(state)));
  return hasOldMeal && (hasNamedAllergy(state) || !isOverdue(state, hour));
}

/**
 * Whether the new plan was asked for more than so many milliseconds ago. The server can't have made one from answers
 * that still wait for the internet.
 */
function isOverdue(state: RootState, milliseconds: number) {
  const askedAt = selectors.nutrition.getWithdrawnAt(state);
  return askedAt !== undefined && !findUnsentAnswers(state) && !isRecent(askedAt, milliseconds);
}

const findWhatMatters = (state: RootState): unknown[] => [
  selectors.nutrition.getMeals(state),
  selectors.nutrition.getIsPreparingMeals(state),
  selectors.nutrition.getWithdrawnAt(state),
  selectors.user.getLocale(state),
  selectors.user.getUnitSystem(state),
];

/** The app goes on asking for the plan, but people are told only once that it could not be made. */
function* handleFailedPlan(): SagaGenerator<void> {
  if (yield* select(selectors.nutrition.getIsFailed)) return;
  yield* put(setIsFailed(true));
  yield* put(actions.ui.handleError('meals_empty_plan'));
}

function* takePlan(served: readonly ServedMeal[], startedAt: string | undefined): SagaGenerator<void> {
  const unitSystem = yield* select(selectors.user.getUnitSystem);
  yield* put(actions.user.setWantsMeals(true));
  const meals = served.map((meal) => processMeal(meal, unitSystem));
  yield* put(setMeals(meals, toTarvoDate(startOfISOWeek(readStart(startedAt)))));
  yield* call(moveToToday);
}

/** The server writes this moment in UTC, but leaves out the "Z" that would say so. */
const readStart = (text: string | undefined) =>
  text ? new Date(/(Z|[+-]\d\d:?\d\d)$/.test(text) ? text : `${text}Z`) : now();
