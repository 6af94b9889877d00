import { call, put, type SagaGenerator, take, takeLatest } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { accepted } from '@/api/accepted';
import { actions } from '@/core/actions';
import { appStateActions } from '@/core/appStateActions';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { reportNobody } from '@/features/account/cleanUserRelatedState';
import { appState } from '@/platform/appState';

export function* accountDeletionSaga() {
  yield* takeLatest(actions.user.postDeleteAccount, untilSignedOut(handlePostDeleteAccount));
  yield* takeLatest(actions.user.setAccountDeleted, untilSignedOut(forgetOnLeaving));
}

function* handlePostDeleteAccount({
  payload: { reason },
}: ReturnType<typeof actions.user.postDeleteAccount>): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.user());
  try {
    yield* call(accepted, Api.postDeletionReasons(reason));
    // What still waits to be sent would be refused now. Such a refusal signs people out, while they read the goodbye.
    yield* put(actions.network.clearCachedActions());
    // Nor does anything have to be kept for a new sign-in if the server ends the session now.
    yield* put(actions.user.setFirstRunUnsent(false));
    yield* put(actions.firstRun.setEarnedLevel(undefined));
    yield* put(actions.user.setAccountDeleted());
  } catch (error) {
    yield* put(actions.ui.handleError(error));
  } finally {
    yield* put(actions.ui.setOnSync.user(false));
  }
}

/** On the goodbye page, people may close the app in place of pressing "Done". Nothing of theirs stays then, either. */
function* forgetOnLeaving(): SagaGenerator<void> {
  yield* call(reportNobody);
  // An iPhone's app can be closed while it is still "inactive", in the list of open apps.
  if (appState.current() === 'active') yield* take([appStateActions.inactive, appStateActions.background]);
  yield* put(actions.session.logOut());
}
