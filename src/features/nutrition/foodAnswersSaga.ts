import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { accepted } from '@/api/accepted';
import { mayPassLater } from '@/api/mayPassLater';
import { takeUntilDone } from '@/api/offlineQueue';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

const { expectNewPlan, finishShoppingList, sendAnswers, setIsFailed } = actions.nutrition;

/**
 * Sends the answers to the questions about food, as soon as there is internet. An allergy must not get lost: people
 * also cook by the plan on their other phones.
 */
export function* foodAnswersSaga() {
  yield* takeUntilDone(sendAnswers, handleSendAnswers, {
    getUuid: () => 'food answers',
    failure: 'unexpected_post_quiz',
    isAwaited: true,
  });
}

/** The latest answers, until the server has taken them. */
export const findUnsentAnswers = (state: RootState) =>
  selectors.network.getUnsent(sendAnswers.match)(state)[0]?.payload;

function* handleSendAnswers({ payload }: ReturnType<typeof sendAnswers>): SagaGenerator<void> {
  const oldPlan = yield* select(selectors.nutrition.getMeals);
  try {
    yield* call(() => accepted(Api.postMealQuizAnswers(payload.answers)));
  } catch (error) {
    const isAwaited = yield* select(selectors.nutrition.getIsPreparingMeals);
    if (isAwaited && !mayPassLater(error)) yield* put(setIsFailed(true));
    throw error;
  }
  // If the person has answered again meanwhile, for example with another allergy, they wait for the plan from those
  // answers, not from these.
  const latest = yield* select(findUnsentAnswers);
  if (latest && latest.at !== payload.at) return;
  yield* put(finishShoppingList());
  yield* put(expectNewPlan(oldPlan?.[0]?.id, payload.namesAllergy));
}
