import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { FirebaseApi } from '@/api/firebaseApi';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { ManualError } from '@/utils/ManualError';
import { loginFirebase } from './loginFirebase';

/*
 * Whether a person has completed the first run is kept on the phone and, to outlive it, in the identity service's
 * database. A first run completed here counts, whatever the database says, until the database has it too.
 */

/** Whether the first run, or the level that it has earned, would be lost with a sign-out. */
export const isFirstRunUntold = (state: RootState) =>
  (FirebaseApi.isAvailable() && selectors.user.isFirstRunUnsent(state)) ||
  selectors.firstRun.getEarnedLevel(state) !== undefined;

/**
 * Signs in to the identity service, and takes over what its database says about the client with this code. Never fails.
 */
export function* handleFirstRun(code: string | undefined): SagaGenerator<void> {
  if (!FirebaseApi.isAvailable()) return;
  try {
    if (!code) throw new ManualError('Code is null while handling first run');
    yield* call(loginFirebase, yield* select(selectors.user.getUserEmail), code);
    if (yield* select(selectors.user.isFirstRunUnsent)) {
      yield* call(sendCompletion);
      return;
    }
    const wasCompleted = yield* select(selectors.user.isFirstRunCompleted);
    const isCompletedThere = yield* call(FirebaseApi.db.readFirstRun, code);
    if (!wasCompleted && (yield* select(selectors.user.isFirstRunCompleted))) return;
    if (isCompletedThere === null) yield* call(FirebaseApi.db.writeFirstRun, code, false);
    yield* put(actions.user.setFirstRunCompleted(isCompletedThere ?? false));
  } catch (error) {
    yield* put(actions.app.tryLogHandledCriticalError(error));
  }
}

/**
 * Tells the database that the first run is completed. Call it right after `user.setFirstRunCompleted`: if the
 * database can't be reached, it is told as soon as it can, after a restart too. Never fails.
 */
export function* markFirstRun(): SagaGenerator<void> {
  yield* put(actions.user.setFirstRunUnsent(true));
  yield* call(sendCompletion);
}

function* sendCompletion() {
  const code = yield* select(selectors.user.getCode);
  const isUnsent = yield* select(selectors.user.isFirstRunUnsent);
  if (!code || !isUnsent) return;
  try {
    yield* call(loginFirebase, yield* select(selectors.user.getUserEmail), code);
    yield* call(FirebaseApi.db.writeFirstRun, code, true);
    yield* put(actions.user.setFirstRunUnsent(false));
  } catch (error) {
    yield* put(actions.app.tryLogHandledCriticalError(error));
  }
}

export function* userFirstRunSaga() {
  yield* takeLatest(actions.user.undoFirstRun, handleUndoFirstRun);
  yield* takeLatest(actions.user.devDoFirstRun, untilSignedOut(handleDevDoFirstRun));
  yield* takeLatest(actions.network.setConnected, untilSignedOut(sendCompletionOnceConnected));
}

function* sendCompletionOnceConnected({ payload }: ReturnType<typeof actions.network.setConnected>) {
  if (payload) yield* call(sendCompletion);
}

function* handleUndoFirstRun() {
  yield* put(actions.user.setFirstRunCompleted(false));
  yield* put(actions.user.setFirstRunUnsent(false));
  const code = yield* select(selectors.user.getCode);
  try {
    if (code) yield* call(FirebaseApi.db.writeFirstRun, code, false);
  } catch {
    // Only testers undo a first run. If the database isn't told, it will count as completed again, and they can try
    // once more.
  }
}

function* handleDevDoFirstRun() {
  yield* put(actions.user.setFirstRunCompleted(true));
  yield* call(markFirstRun);
}
