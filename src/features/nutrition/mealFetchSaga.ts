import { now } from '@zuroruride/ru-duzav/time';
import { differenceInHours, startOfISOWeek } from 'date-fns';
import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { MEAL_PLAN_WEEKS, nutritionPlanStatus } from '@/constants/nutrition';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { askUntilCurrent } from '@/core/workflows/askUntilCurrent';
import { outcomeOf, withOutcome } from '@/core/workflows/outcomeOf';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import type { ServedMeal } from '@/records/nutrition';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { createDayTag, toTarvoDate } from '@/utils/dates';
import { handleApiError } from '@/utils/handleApiError';
import { ManualError } from '@/utils/ManualError';
import { getTodaysWeekIndex } from '@/utils/planPosition';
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

/** Keeps the meal plan in step with the calendar and with the server. */
export function* mealFetchSaga() {
  yield* takeLatest(fetchMeals, untilSignedOut(withOutcome(handleFetchMeals)));
  // A refresh that only waits for its fetch must not keep the next one from looking.
  yield* takeLatest(refreshDay, untilSignedOut(withOutcome(handleRefreshDay)));
  yield* takeLatest([actions.network.setConnected, actions.user.updateUserProfileData], fetchMissingPlan);
}

function* handleRefreshDay({ payload: isForced }: ReturnType<typeof refreshDay>): SagaGenerator<boolean> {
  if (!(yield* select(selectors.user.getWantsMeals))) return true;
  const { dateTag } = yield* select(selectors.nutrition.getCurrentDay);
  yield* call(moveToToday);
  // On another phone, an allergy can have been named since yesterday, and a plan that is over been followed by the next.
  if (isForced || dateTag !== createDayTag()) yield* put(setOutdated());
  return (yield* call(isPlanMissing)) ? yield* call(outcomeOf, fetchMeals(!isForced)) : true;
}

/** Before its start a plan stands at its first day, and after its end where it was. */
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

function* isPlanMissing(): SagaGenerator<boolean> {
  const isHeld = (yield* select(selectors.nutrition.getMeals)) !== undefined;
  return !isHeld || (yield* select(selectors.nutrition.getIsOutdated));
}

/**
 * Somebody whose plan could not be fetched looks at a page that says it will be there soon. And only the profile tells
 * that a plan was asked for on another phone.
 */
function* fetchMissingPlan() {
  const isOffline = (yield* select(selectors.network.getNetworkStatus)) === false;
  const isRunning = yield* select(selectors.run.getSuspendInterruptions);
  const isSigningIn = (yield* select(selectors.ui.getOnSync.session)).loading;
  const isFetching = (yield* select(selectors.ui.getOnSync.nutrition)).loading;
  if (isOffline || isRunning || isSigningIn || isFetching) return;
  if (yield* call(isPlanMissing)) yield* put(refreshDay());
}

function* handleFetchMeals({ payload: isSilent }: ReturnType<typeof fetchMeals>): SagaGenerator<boolean> {
  yield* put(actions.ui.setOnSync.nutrition());
  try {
    yield* call(fetchPlan);
    return true;
  } catch (error) {
    const isAwaited = !isSilent || (yield* select(selectors.nutrition.getMeals)) === undefined;
    yield* put(
      isAwaited
        ? actions.ui.handleError(error, 'unexpected_meals')
        : actions.app.tryLogHandledCriticalError(new CriticalHandledError(error)),
    );
    return false;
  } finally {
    yield* put(actions.ui.setOnSync.nutrition(false));
  }
}

function* fetchPlan(): SagaGenerator<void> {
  const { data: reply } = yield* askUntilCurrent(Api.getMeals, findWhatMatters);
  handleApiError(reply, 'unexpected_meals', true, false);
  const { status, data: meals = [], started_at } = reply ?? {};
  if (status === nutritionPlanStatus.FAILED) {
    yield* call(handleFailedPlan);
    return;
  }
  if (yield* call(isWithdrawn, meals)) return;
  yield* put(setIsFailed(false));
  if (status === nutritionPlanStatus.NEED_QUIZ) {
    // The answers that were posted a moment ago may not have been looked at.
    const isPreparing = yield* select(selectors.nutrition.getIsPreparingMeals);
    if (!isPreparing) yield* put(actions.user.setWantsMeals(false));
  } else if (status === nutritionPlanStatus.PREPARING) {
    yield* put(setExpired(false));
    yield* put(setPreparingMeals(true));
    yield* put(actions.user.setWantsMeals(true));
  } else if (status === nutritionPlanStatus.GENERATED) {
    if (meals.length > 0) yield* call(takePlan, meals, started_at);
    else yield* put(setPreparingMeals(true));
  }
}

/** Made without knowing of an allergy, as far as anybody can tell. */
function* isWithdrawn(meals: readonly ServedMeal[]): SagaGenerator<boolean> {
  if (yield* select(selectors.nutrition.hasUnheardAllergy)) return true;
  const withdrawn = yield* select(selectors.nutrition.getWithdrawnMeal);
  if (withdrawn === undefined || !meals.some(({ id }) => String(id) === String(withdrawn))) return false;
  // With the answers at hand, the server may still take a while to set to work. What it says a day later, it means.
  const withdrawnAt = (yield* select(selectors.nutrition.getWithdrawnAt)) ?? 0;
  const isRecent = Math.abs(differenceInHours(now(), withdrawnAt)) < 24;
  return isRecent || (yield* select(selectors.nutrition.getIsFailed));
}

const findWhatMatters = (state: RootState): unknown[] => [
  selectors.nutrition.getMeals(state),
  selectors.nutrition.getIsPreparingMeals(state),
  selectors.nutrition.getWithdrawnMeal(state),
  selectors.nutrition.hasUnheardAllergy(state),
  selectors.user.getLocale(state),
  selectors.user.getUnitSystem(state),
];

/** It is asked for again and again, but people are told once. */
function* handleFailedPlan(): SagaGenerator<void> {
  const isKnown = yield* select(selectors.nutrition.getIsFailed);
  yield* put(setIsFailed(true));
  yield* put(setPreparingMeals(false));
  if (!isKnown) throw new ManualError('meals_empty_plan');
}

function* takePlan(served: readonly ServedMeal[], startedAt: string | undefined): SagaGenerator<void> {
  const unitSystem = yield* select(selectors.user.getUnitSystem);
  yield* put(setPreparingMeals(false));
  yield* put(actions.user.setWantsMeals(true));
  const meals = served.map((meal) => processMeal(meal, unitSystem));
  yield* put(setMeals(meals, toTarvoDate(startOfISOWeek(readStart(startedAt)))));
  yield* call(moveToToday);
}

/** The server writes it in UTC without saying so. */
const readStart = (text: string | undefined) =>
  text ? new Date(/(Z|[+-]\d\d:?\d\d)$/.test(text) ? text : `${text}Z`) : now();
