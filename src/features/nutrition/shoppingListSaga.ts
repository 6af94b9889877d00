import { call, put, type SagaGenerator, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { accepted } from '@/api/accepted';
import { createRequestError } from '@/api/createRequestError';
import { mayPassLater } from '@/api/mayPassLater';
import { takeUntilDone } from '@/api/offlineQueue';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { askUntilCurrent } from '@/core/workflows/askUntilCurrent';
import { endingFailures } from '@/core/workflows/endingFailures';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { handleApiError } from '@/utils/handleApiError';
import { validShoppingList } from '@/utils/validShoppingList';

const {
  closeShoppingList,
  fetchShoppingList,
  finishShoppingList,
  markIngredient,
  resetShoppingListKeys,
  setMeals,
  setShoppingList,
  setShoppingListKeys,
  tickIngredient,
} = actions.nutrition;

/**
 * What to buy this week. The list stays in the store for a shop without reception, and what was bought reaches the
 * server from its cellar, too: later.
 */
export function* shoppingListSaga() {
  yield* takeLatest(fetchShoppingList, untilSignedOut(showingProgress(readList)));
  yield* takeLeading(closeShoppingList, untilSignedOut(showingProgress(closeList)));
  yield* takeLeading(setMeals, untilSignedOut(endingFailures(refreshList)));
  yield* takeLatest(finishShoppingList, untilSignedOut(handleFinishShoppingList));
  yield* takeUntilDone(tickIngredient, sendTick, {
    getUuid: ({ payload }) => `tick ${payload.bought_from} ${payload.id}`,
    failure: 'unexpected',
  });
}

/** For what somebody waits for, and can ask for again. */
const showingProgress = (worker: () => SagaGenerator<void>) =>
  function* (): SagaGenerator<void> {
    yield* put(actions.ui.setOnSync.shoppingList());
    try {
      yield* call(worker);
    } catch (error) {
      yield* put(actions.ui.handleError(error, 'unexpected'));
    } finally {
      yield* put(actions.ui.setOnSync.shoppingList(false));
    }
  };

/**
 * As often as the meals: it can have been ticked on another phone. And other meals leave none, while the next shop may
 * have no reception.
 */
function* refreshList(): SagaGenerator<void> {
  const isCreated = validShoppingList(yield* select(selectors.nutrition.getShoppingListKeys));
  if (isCreated) yield* call(readList);
}

function* readList(): SagaGenerator<void> {
  const keys = yield* select(selectors.nutrition.getShoppingListValidKeys);
  if (!keys) return;
  const ask = () => Api.getShoppingList(keys.days, keys.bought_from, keys.bought_to);
  const { data: reply } = yield* askUntilCurrent(ask, findWhatMatters);
  handleApiError(reply);
  // It would be stored, and break the screen at each start.
  if (!Array.isArray(reply.data?.categories)) throw createRequestError('The answer holds no shopping list');
  yield* put(setShoppingList(reply.data));
  yield* put(setShoppingListKeys(keys));
  for (const tick of yield* select(findUnsentTicks)) yield* put(markIngredient(tick));
}

const findWhatMatters = (state: RootState): unknown[] => [
  selectors.nutrition.getDishes(state),
  state.nutrition.shoppingList,
  selectors.user.getLocale(state),
  selectors.user.getUnitSystem(state),
  // Of one that was sent meanwhile nobody knows whether the answer has it.
  ...findUnsentTicks(state),
];

const findUnsentTicks = (state: RootState) =>
  selectors.network
    .getCachedNetworkActions(state)
    .map(({ action }) => action)
    .filter(tickIngredient.match)
    .map(({ payload }) => payload);

function* closeList(): SagaGenerator<void> {
  const keys = yield* select(selectors.nutrition.getShoppingListKeys);
  if (!keys) return;
  yield* call(() => accepted(Api.finishShoppingList(keys)));
  const list = yield* select(selectors.nutrition.getShoppingList);
  if (list) yield* put(setShoppingList({ ...list, is_finished: true }));
}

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
    throw error;
  }
}
