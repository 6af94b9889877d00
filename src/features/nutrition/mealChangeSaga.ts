import { call, put, type SagaGenerator, select, takeLeading } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Api } from '@/api/Api';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { handleApiError } from '@/utils/handleApiError';
import { askForOutcome } from './askForOutcome';
import { processMeal } from './processMeal';

const { changeMeal, resetShoppingListKeys, setChangedMeal } = actions.nutrition;

/** Puts another dish of the plan in a meal's place. */
export function* mealChangeSaga() {
  yield* takeLeading(changeMeal, untilSignedOut(handleChangeMeal));
}

function* handleChangeMeal({
  payload: { from, to, onDone },
}: ReturnType<typeof changeMeal>): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.global());
  try {
    yield* call(swap, from, to);
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_meals_change'));
    yield* call(askForOutcome);
  } finally {
    yield* put(actions.ui.setOnSync.global(false));
    onDone?.();
  }
}

function* swap(from: number | string, to: number | string): SagaGenerator<void> {
  const { data: served } = yield* call(Api.changeMeal, from, to);
  handleApiError(served, 'unexpected_meals_change');
  // Another dish needs other ingredients, so the shopping list is out of date.
  yield* put(resetShoppingListKeys());
  if (served.id === undefined) {
    yield* call(askForOutcome);
    return;
  }
  const meals = (yield* select(selectors.nutrition.getMeals)) ?? [];
  const order = meals.findIndex(({ id }) => String(id) === String(from));
  if (order < 0) return;
  yield* put(setChangedMeal(order, processMeal(served, yield* select(selectors.user.getUnitSystem))));
  Analytics.maybeLogCustomEvent(AnalyticsEvents.MEAL_CHANGE, { from, to });
}
