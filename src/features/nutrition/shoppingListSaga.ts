import { call, put, type SagaGenerator, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { z } from 'zod';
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
import { createCheck } from '@/utils/createCheck';
import { handleApiError } from '@/utils/handleApiError';
import { validShoppingList } from '@/utils/validShoppingList';

const {
  closeShoppingList,
  fetchShoppingList,
  finishShoppingList,
  markIngredient,
  refreshDay,
  resetShoppingListKeys,
  setMeals,
  setShoppingList,
  setShoppingListKeys,
  tickIngredient,
} = actions.nutrition;

/**
 * What to buy this week. The list is kept on the phone for shops without reception. What is ticked off there reaches
 * the server later.
 */
export function* shoppingListSaga() {
  yield* takeLatest(fetchShoppingList, untilSignedOut(showingProgress(readList)));
  yield* takeLeading(closeShoppingList, untilSignedOut(showingProgress(closeList)));
  yield* takeLeading([setMeals, refreshDay], untilSignedOut(endingFailures(refreshList)));
  yield* takeLatest(finishShoppingList, untilSignedOut(handleFinishShoppingList));
  yield* takeUntilDone(tickIngredient, sendTick, {
    getUuid: ({ payload }) => `tick ${payload.bought_from} ${payload.id}`,
    failure: 'unexpected',
  });
}

/** Wraps work that a person has started, and can start again. Shows that it is under way, and says so if it fails. */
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
 * Reads the list again when somebody comes back to the app, since another person may have bought something. It does so
 * after a change of the plan, too: that removes the old list, and the next shop may have no reception.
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
  // Such an answer must not be stored: the screen would fail at each start.
  if (!Array.isArray(reply.data?.categories)) throw createRequestError('The answer holds no shopping list');
  const categories = reply.data.categories
    .filter(isCategory)
    .map((filled) => ({ ...filled, ingredients: filled.ingredients.filter(isIngredient) }));
  yield* put(setShoppingList({ ...reply.data, categories }));
  yield* put(setShoppingListKeys(keys));
  for (const tick of yield* select(findUnsentTicks)) yield* put(markIngredient(tick));
}

/**
 * What the screen needs of a category, and below of an ingredient. Without it, one can't be shown, so it is left out.
 */
const isCategory = createCheck(() => z.object({ title: z.string(), ingredients: z.array(z.unknown()) }));
const isIngredient = createCheck(() => {
  const figure = z.union([z.string(), z.number()]);
  return z.object({
    id: figure,
    name: z.string(),
    amount: figure.optional(),
    units: z.string().optional(),
    size: z.string().optional(),
    quantity: figure.optional(),
  });
});

const findWhatMatters = (state: RootState): unknown[] => [
  selectors.nutrition.getDishes(state),
  state.nutrition.shoppingList,
  selectors.user.getLocale(state),
  selectors.user.getUnitSystem(state),
  // If a tick is sent while the list is being read, nobody knows whether the answer already includes it. So the list is
  // read again.
  ...findUnsentTicks(state),
];

const findUnsentTicks = (state: RootState) =>
  selectors.network
    .getUnsent(tickIngredient.match)(state)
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
