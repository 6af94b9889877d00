import { put, type SagaGenerator } from 'typed-redux-saga';
import { actions } from '@/core/actions';

/**
 * Called when a change of a meal has failed. The server may have made the change all the same, or have another plan by
 * now. So the plan is fetched, now and at each refresh, until an answer has come.
 */
export function* askForOutcome(): SagaGenerator<void> {
  yield* put(actions.nutrition.setOutdated());
  yield* put(actions.nutrition.fetchMeals(true));
}
