import { fork } from 'typed-redux-saga';
import { refreshUserSaga } from './refreshUserSaga';
import { userFirstRunSaga } from './userFirstRunSaga';
import { userSettingsSaga } from './userSettingsSaga';

/** What the app knows of the person, and keeps in step with the server. */
export function* userSaga() {
  yield* fork(refreshUserSaga);
  yield* fork(userFirstRunSaga);
  yield* fork(userSettingsSaga);
}
