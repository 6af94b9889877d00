import { put, type SagaGenerator } from 'typed-redux-saga';
import { actions } from '@/core/actions';

/**
 * For a change of a meal that has failed: the server may have made it all the same, or have another plan by now. Until
 * it has told, each refresh asks.
 */
export function* askForOutcome(): SagaGenerator<void> {
  yield* put(actions.nutrition.setOutdated());
  yield* put(actions.nutrition.fetchMeals(true));
}
