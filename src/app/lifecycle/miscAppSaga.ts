import { call, delay, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { TarvoAlertTypes } from '@/constants/alerts';
import { PermissionIds } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { t } from '@/locales';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { ManualError } from '@/utils/ManualError';
import { isRequestError } from '@/utils/requestErrors';
import { openUrlAsync } from '@/utils/urls';

export function* miscAppSaga() {
  yield* takeLatest(actions.app.callAppSetupDialogs, handleAppSetupDialogs);
  yield* takeLatest(actions.app.openEmail, handleOpenEmail);
  yield* takeEvery(actions.app.tryLogHandledCriticalError, handleTryLogHandledCriticalError);
}

/** Asks about notifications first, then about the watch. The dialog that closes last ends the setup. */
function* handleAppSetupDialogs() {
  const isWatchDialogDue = yield* select(selectors.appleWatch.showSetupAWDialog);
  yield* put(actions.app.setInDialogSetup(true));
  // The home screen comes to rest first.
  yield* delay(1000);
  if (!(yield* select(selectors.session.getSessionToken))) return;
  const whatFollows = isWatchDialogDue
    ? actions.appleWatch.checkForSetupDialog()
    : actions.app.setInDialogSetup(false);
  yield* put(actions.permissions.checkAndRequest([PermissionIds.NOTIFICATIONS], whatFollows));
}

function* handleOpenEmail({ payload }: ReturnType<typeof actions.app.openEmail>) {
  const { email, subject, callback } = payload;
  try {
    if (!email) throw new ManualError('This build has no such address');
    yield* call(openUrlAsync, `mailto:${email}?subject=${encodeURIComponent(subject)}`);
    callback?.();
  } catch {
    // Whoever can't sign in would otherwise not see the address behind the alert that says so.
    yield* put(actions.ui.removeAlertWithType(TarvoAlertTypes.LOGIN));
    yield* put(actions.ui.addAlert({ title: t('account:couldNotOpenEmail'), body: email }));
  }
}

/** Crash reports are about faults of the app, not about a lost connection or a refusal of the server. */
function handleTryLogHandledCriticalError({
  payload: error,
}: ReturnType<typeof actions.app.tryLogHandledCriticalError>) {
  if (!(error instanceof CriticalHandledError) || error.isIgnored) return;
  const cause = error.getCause();
  if (!isRequestError(cause)) Analytics.maybeReportException(cause);
}
