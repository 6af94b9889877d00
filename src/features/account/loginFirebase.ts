import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { FirebaseApi } from '@/api/firebaseApi';
import { actions } from '@/core/actions';

/**
 * Signs in to the identity service, where each client's code is its password. Never fails: the app goes on
 * without the service.
 */
export function* loginFirebase(email: string | undefined, code: string): SagaGenerator<void> {
  if (!email || !FirebaseApi.isAvailable()) return;
  try {
    yield* call(FirebaseApi.restore);
    // On iOS the phone's safe can still hold somebody from an earlier installation.
    if (FirebaseApi.auth.currentUser?.email === email) return;
    yield* call(FirebaseApi.signInEmailPass, email, code);
  } catch (error) {
    yield* put(actions.app.tryLogHandledCriticalError(error));
  }
}
