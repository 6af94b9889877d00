import { fork } from 'typed-redux-saga';
import { freeRunEndSaga } from './freeRunEndSaga';
import { freeRunLifecycleSaga } from './freeRunLifecycleSaga';
import { freeRunStartSaga } from './freeRunStartSaga';

/** A run outside the plan, from the press on Start to the summary. */
export function* freeRunSaga() {
  yield* fork(freeRunStartSaga);
  yield* fork(freeRunLifecycleSaga);
  yield* fork(freeRunEndSaga);
}
