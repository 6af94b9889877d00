import { fork } from 'typed-redux-saga';
import { postQuizSaga } from './postQuizSaga';
import { preQuizSaga } from './preQuizSaga';
import { quizLifecycleSaga } from './quizLifecycleSaga';

/** The three questionnaires: a new person's, the one about food, and the edit of the training days. */
export function* quizSaga() {
  yield* fork(preQuizSaga);
  yield* fork(quizLifecycleSaga);
  yield* fork(postQuizSaga);
}
