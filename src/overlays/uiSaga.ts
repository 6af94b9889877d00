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
import { connectionLoss, sessionEnded } from '@/utils/requestErrors';
import { getErrorMessage, toErrorKey, translateErrorKey } from './errorTexts';
import { ErrorTypes, generateAppErrorObject } from './generateAppErrorObject';

/** Decides what people are told of an error, and opens the screens that actions ask for. */
export function* uiSaga() {
  yield* takeEvery(actions.ui.handleError, handleAppErrors);
  yield* takeEvery(actions.ui.fireError, handleFireError, {});
  yield* takeLeading(actions.ui.push, handlePush);
  yield* takeLeading(actions.ui.navigate, handleNavigate);
}

/**
 * Nobody is told here that there was no answer, that nothing has changed, or that the session has run out. Other code
 * takes care of these.
 */
const unspokenStatuses: unknown[] = [0, 2, 304, sessionEnded];

type HandleError = ReturnType<typeof actions.ui.handleError>;

function* handleAppErrors({ payload }: HandleError) {
  const { fallback_message: fallback, type } = payload;
  if (typeof payload.error === 'string') {
    yield* put(actions.ui.fireError(toErrorKey(payload.error || 'unexpected'), type));
    return;
  }

  const error = yield* call(reportIfCritical, payload.error);
  if (readField(error, 'isSilent')) return;

  const appError = generateAppErrorObject({ error });
  if (isManualError(error)) yield* call(handleManualError, error, payload);
  else if (appError.type === ErrorTypes.REQUEST) {
    const { status } = appError;
    if (status === 0 && (yield* call(isOffline))) yield* call(tellOffline);
    if (unspokenStatuses.includes(status)) return;
    if (fallback) yield* put(actions.ui.fireError(toErrorKey(fallback), type, status));
    else yield* put(actions.ui.addAlert({ title: getErrorMessage(status, fallback, appError, error) }));
  } else if (appError.type === ErrorTypes.APP) {
    // Nobody has foreseen this one. A critical error has been reported above.
    if (error === payload.error)
      yield* put(actions.app.tryLogHandledCriticalError(new CriticalHandledError(error)));
    if (fallback) yield* put(actions.ui.fireError(toErrorKey(fallback), type));
  }
}

function* reportIfCritical(error: unknown) {
  if (!(error instanceof CriticalHandledError)) return error;
  yield* put(actions.app.tryLogHandledCriticalError(error));
  return error.getCause();
}

function* handleManualError(error: ManualError, payload: HandleError['payload']) {
  const { fallback_message: fallback, type, queuedId } = payload;
  const { isCancel, message, overrideMessageWithFallback, responseStatus, request } = error;
  if (isCancel || unspokenStatuses.includes(responseStatus)) return;
  const text = overrideMessageWithFallback ? nameFailedRequest(fallback || message) : message || fallback;
  const about = queuedId ? { queuedIds: [queuedId] } : { requests: request ? [request] : undefined };
  yield* put(actions.ui.fireError(toErrorKey(text || 'unexpected'), type, responseStatus, about));
}

/**
 * If the server hasn't sent a message, the text comes from the HTTP client, such as "Request failed with status code
 * 500". That is only meant for reports, so people get a text of the app.
 */
function nameFailedRequest(text: string) {
  if (connectionLoss.test(text)) return 'networkError';
  return /^Request failed with status code \d+$/.test(text) ? 'unexpected' : text;
}

/**
 * Milliseconds. When the server is in trouble, most requests fail, and each page says by itself what it lacks. So of
 * the requests that nobody has asked for, people are only told of one in this time.
 */
const unaskedPause = 60_000;

function* handleFireError(
  told: { unaskedAt?: string },
  { payload }: ReturnType<typeof actions.ui.fireError>,
) {
  const { error, type, devStatus, about } = payload;
  if (yield* call(isOffline)) {
    yield* call(tellOffline);
    return;
  }
  const isUnasked = type === TarvoAlertTypes.UNASKED;
  if (isUnasked && isRecent(told.unaskedAt, unaskedPause)) return;
  if (isUnasked) told.unaskedAt = now().toISOString();
  const isForTesters = config.ENV === Environments.STAGING && devStatus !== undefined;
  const body = isForTesters ? `status: ${devStatus}` : undefined;
  const alert = { title: translateErrorKey(error), body, ...about };
  yield* put(actions.ui.addAlert(alert, isUnasked ? undefined : type));
}

/**
 * Only true if the phone has said that there is no internet. As long as it hasn't said anything, or doesn't know,
 * people are told the error itself.
 */
function* isOffline() {
  return (yield* select(selectors.network.getNetworkStatus)) === false;
}

/** Without internet, many things fail, but people are told only once. */
function* tellOffline() {
  if (yield* select(selectors.ui.getAlertByType(TarvoAlertTypes.NETWORK))) return;
  yield* put(actions.ui.addAlert({ title: t('exceptions:networkError') }, TarvoAlertTypes.NETWORK));
}

/** Milliseconds. A second command within this time comes from a double press, and is ignored. */
const holdMs = 500;

function* handlePush({ payload }: ReturnType<typeof actions.ui.push>) {
  dispatchNavigationAction(StackActions.push(payload.route, payload.params));
  yield* delay(holdMs);
}

function* handleNavigate({ payload }: ReturnType<typeof actions.ui.navigate>) {
  navigate(payload.route, payload.params);
  yield* delay(holdMs);
}
