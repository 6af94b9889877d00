import { fork } from 'typed-redux-saga';
import { foodAnswersSaga } from './foodAnswersSaga';
import { mealChangeSaga } from './mealChangeSaga';
import { mealFetchSaga } from './mealFetchSaga';
import { mealStatusSaga } from './mealStatusSaga';
import { shoppingListSaga } from './shoppingListSaga';

/** Four weeks of meals, what becomes of each, and what has to be bought for them. */
export function* nutritionSaga() {
  yield* fork(foodAnswersSaga);
  yield* fork(mealFetchSaga);
  yield* fork(mealStatusSaga);
  yield* fork(mealChangeSaga);
  yield* fork(shoppingListSaga);
}
