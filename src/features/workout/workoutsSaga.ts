import { fork } from 'typed-redux-saga';
import { workoutEndSaga } from './workoutEndSaga';
import { workoutEventsSaga } from './workoutEventsSaga';
import { workoutLifecycleSaga } from './workoutLifecycleSaga';
import { workoutMiscSaga } from './workoutMiscSaga';
import { workoutQueueSaga } from './workoutQueueSaga';
import { workoutStartSaga } from './workoutStartSaga';

/** Leads through a workout, from its opening to its result. */
export function* workoutsSaga() {
  yield* fork(workoutStartSaga);
  yield* fork(workoutQueueSaga);
  yield* fork(workoutLifecycleSaga);
  yield* fork(workoutMiscSaga);
  yield* fork(workoutEndSaga);
  yield* fork(workoutEventsSaga);
}
