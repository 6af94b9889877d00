import { call, put, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { analyticsMealStatusEvents } from '@/analytics/analyticsEvents';
import { Api } from '@/api/Api';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { handleApiError } from '@/utils/handleApiError';
import { askForOutcome } from './askForOutcome';

const { changeMealStatus, setMealStatus, setMealUnderWay } = actions.nutrition;

/** Logs and skips meals, and takes that back. */
export function* mealStatusSaga() {
  yield* takeEvery(changeMealStatus, untilSignedOut(handleChangeStatus));
}

/**
 * Sends one change at a time for each meal. Otherwise, two requests could overtake each other, and the phone and the
 * server would end up with different statuses.
 */
function* handleChangeStatus({
  payload: { meal, status },
}: ReturnType<typeof changeMealStatus>): SagaGenerator<void> {
  if (yield* select(selectors.nutrition.isMealUnderWay(meal.id))) return;
  yield* put(setMealUnderWay(meal.id, true));
  try {
    const { data } = yield* call(Api.updateMeal, meal.id, { status });
    handleApiError(data, 'unexpected_meals_status', true, false);
    yield* put(setMealStatus(meal, status));
    const event = analyticsMealStatusEvents[status];
    if (event) Analytics.maybeLogCustomEvent(event, { mealID: meal.id, previousStatus: meal.status });
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_meals_status'));
    yield* call(askForOutcome);
  } finally {
    yield* put(setMealUnderWay(meal.id, false));
  }
}
