import { StackActions } from '@react-navigation/native';
import { now } from '@zuroruride/ru-duzav/time';
import { call, delay, put, select, takeEvery, takeLeading } from 'typed-redux-saga';
import { config, Environments } from '@/config/config';
import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { t } from '@/locales';
import { dispatchNavigationAction, navigate } from '@/navigation/navigationService';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { isRecent } from '@/utils/isRecent';
import { isManualError, type ManualError } from '@/utils/ManualError';
import { readField } from '@/utils/readField';
import { connectionLoss } from '@/utils/requestErrors';
import { getErrorMessage, toErrorKey, translateErrorKey } from './errorTexts';
import { ErrorTypes, generateAppErrorObject } from './generateAppErrorObject';

/** Decides what people are told of an error, and carries out navigation that was asked for with plain data. */
export function* uiSaga() {
  yield* takeEvery(actions.ui.handleError, handleAppErrors);
  yield* takeEvery(actions.ui.fireError, handleFireError, {});
  yield* takeLeading(actions.ui.push, handlePush);
  yield* takeLeading(actions.ui.navigate, handleNavigate);
}

/** No answer, no change and a session that has run out are dealt with elsewhere. */
const unspokenStatuses: unknown[] = [0, 2, 304, 401];

function* handleAppErrors({ payload }: ReturnType<typeof actions.ui.handleError>) {
  const { fallback_message: fallback, type } = payload;
  if (typeof payload.error === 'string') {
    yield* put(actions.ui.fireError(toErrorKey(payload.error || 'unexpected'), type));
    return;
  }

  const error = yield* call(reportIfCritical, payload.error);
  if (readField(error, 'isSilent')) return;

  const appError = generateAppErrorObject({ error });
  if (isManualError(error)) yield* call(handleManualError, error, fallback, type);
  else if (appError.type === ErrorTypes.REQUEST) {
    const { status } = appError;
    if (status === 0 && (yield* call(isOffline))) yield* call(tellOffline);
    if (unspokenStatuses.includes(status)) return;
    if (fallback) yield* put(actions.ui.fireError(toErrorKey(fallback), type, status));
    else yield* put(actions.ui.addAlert({ title: getErrorMessage(status, fallback, appError, error) }));
  } else if (appError.type === ErrorTypes.APP && fallback) {
    yield* put(actions.ui.fireError(toErrorKey(fallback), type));
  }
}

function* reportIfCritical(error: unknown) {
  if (!(error instanceof CriticalHandledError)) return error;
  yield* put(actions.app.tryLogHandledCriticalError(error));
  return error.getCause();
}

function* handleManualError(error: ManualError, fallback?: string, type?: TarvoAlertTypes) {
  const { isCancel, message, overrideMessageWithFallback, responseStatus } = error;
  if (isCancel || unspokenStatuses.includes(responseStatus)) return;
  const text = overrideMessageWithFallback ? nameFailedRequest(fallback || message) : message || fallback;
  yield* put(actions.ui.fireError(toErrorKey(text || 'unexpected'), type, responseStatus));
}

/** Where the server has said nothing, the message is the HTTP client's own, and for reports alone. */
function nameFailedRequest(text: string) {
  if (connectionLoss.test(text)) return 'networkError';
  return /^Request failed with status code \d+$/.test(text) ? 'unexpected' : text;
}

/** Milliseconds: a server that refuses one thing refuses most, and the pages say what they lack. */
const unaskedPause = 60_000;

function* handleFireError(
  told: { unaskedAt?: string },
  { payload }: ReturnType<typeof actions.ui.fireError>,
) {
  const { error, type, devStatus } = payload;
  if (yield* call(isOffline)) {
    yield* call(tellOffline);
    return;
  }
  const isUnasked = type === TarvoAlertTypes.UNASKED;
  if (isUnasked && isRecent(told.unaskedAt, unaskedPause)) return;
  if (isUnasked) told.unaskedAt = now().toISOString();
  const isForTesters = config.ENV === Environments.STAGING && devStatus !== undefined;
  const body = isForTesters ? `status: ${devStatus}` : undefined;
  yield* put(actions.ui.addAlert({ title: translateErrorKey(error), body }, isUnasked ? undefined : type));
}

/** Before the phone's first report, and while it doesn't know, an error is told as what it is. */
function* isOffline() {
  return (yield* select(selectors.network.getNetworkStatus)) === false;
}

/** However much fails without internet, people are told once. */
function* tellOffline() {
  if (yield* select(selectors.ui.getAlertByType(TarvoAlertTypes.NETWORK))) return;
  yield* put(actions.ui.addAlert({ title: t('exceptions:networkError') }, TarvoAlertTypes.NETWORK));
}

/** A command that follows sooner is the second half of a double press. */
const holdMs = 500;

function* handlePush({ payload }: ReturnType<typeof actions.ui.push>) {
  dispatchNavigationAction(StackActions.push(payload.route, payload.params));
  yield* delay(holdMs);
}

function* handleNavigate({ payload }: ReturnType<typeof actions.ui.navigate>) {
  navigate(payload.route, payload.params);
  yield* delay(holdMs);
}
