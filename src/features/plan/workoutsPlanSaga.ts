import { fork } from 'typed-redux-saga';
import { fetchPlanSaga } from './fetchPlanSaga';
import { miscPlanSaga } from './miscPlanSaga';
import { planScheduleSaga } from './planScheduleSaga';
import { postRunSaga } from './postRunSaga';
import { refreshDaySaga } from './refreshDaySaga';

/** The training plan: fetched, kept in step, changed and done. */
export function* workoutsPlanSaga() {
  yield* fork(fetchPlanSaga);
  yield* fork(miscPlanSaga);
  yield* fork(postRunSaga);
  yield* fork(refreshDaySaga);
  yield* fork(planScheduleSaga);
}
