import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { accepted } from '@/api/accepted';
import { mayPassLater } from '@/api/mayPassLater';
import { nameRefusal } from '@/api/nameRefusal';
import { takeUntilDone } from '@/api/offlineQueue';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';

const { finishShoppingList, markIngredient, resetShoppingListKeys, tickIngredient } = actions.nutrition;

/** What was bought reaches the server from the cellar of a shop, too: later. */
export function* shoppingListSaga() {
  yield* takeLatest(finishShoppingList, untilSignedOut(handleFinishShoppingList));
  yield* takeUntilDone(
    tickIngredient,
    sendTick,
    ({ payload }) => `tick ${payload.bought_from} ${payload.id}`,
  );
}

/** Other meals are on their way, and with them other things to buy. */
function* handleFinishShoppingList(): SagaGenerator<void> {
  const keys = yield* select(selectors.nutrition.getShoppingListKeys);
  if (!keys) return;
  try {
    yield* call(() => accepted(Api.finishShoppingList({ ...keys, is_finished: false })));
    yield* put(resetShoppingListKeys());
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected'));
  }
}

function* sendTick({ payload: tick }: ReturnType<typeof tickIngredient>): SagaGenerator<void> {
  const { id, is_bought, bought_from, bought_to } = tick;
  try {
    yield* call(() => accepted(Api.patchShoppingList(id, is_bought, bought_from, bought_to)));
  } catch (error) {
    if (!mayPassLater(error)) yield* put(markIngredient({ ...tick, is_bought: !is_bought }));
    throw nameRefusal(error, 'unexpected');
  }
}
