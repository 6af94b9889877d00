import { config } from '@/config/config';
import { actions } from '@/core/actions';
import { dispatch, dispatchService } from '@/core/dispatchService';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { deviceInfo } from '@/platform/deviceInfo';
import { isManualError } from '@/utils/ManualError';
import { readField } from '@/utils/readField';
import { createRequestError } from './createRequestError';
import { dropNulls } from './dropNulls';
import { type ApiReply, type Exchange, exchange } from './exchange';

export interface CallOptions {
  /** False for calls that need no sign-in. They are sent without the session's token. */
  needsAuth?: boolean;
  /** Milliseconds until an unanswered call counts as a lost connection. */
  limit?: number;
}

export interface Call extends CallOptions, Pick<Exchange, 'method' | 'data'> {
  /** A path on the backend, such as "/api/plan", or the whole address of another server. */
  path: string;
}

/** Milliseconds. During most calls, somebody waits in front of a screen. */
const usualLimit = 30_000;

const deviceHeader = toHeader({
  deviceModel: deviceInfo.model,
  system: `${deviceInfo.systemName} ${deviceInfo.systemVersion}`,
  bundleVersion: config.BUNDLE_VERSION,
  appVersion: config.APP_VERSION,
});

let baseUrl = config.BASE_URL;
let language = 'en';
let authorization: string | undefined;
let session = new AbortController();

/**
 * Sends one call; `apiClient` also renews an expired token. Throws unless the answer has a success status. The call
 * belongs to the session in which it began: if that ends before the answer comes, the call fails.
 */
export async function sendCall<Body>(call: Call, ofSession = getSession()): Promise<ApiReply<Body>> {
  throwIfEnded(ofSession);
  if (!checkForToken(call)) throw createRequestError('No authorization token', { isCancel: true });
  try {
    const reply = await exchange<Body>(toRequest(call, ofSession));
    throwIfEnded(ofSession);
    if (reply.status < 200 || reply.status > 299) throw createRefusal(reply);
    dropNulls(reply.data);
    endAlert(call);
    return reply;
  } catch (error) {
    throwIfEnded(ofSession);
    if (isManualError(error)) error.request = nameRequest(call);
    throw error;
  }
}

/** Returns whether the call may be sent: most need a token. If none is set yet, the stored one is taken. */
export function checkForToken({ needsAuth }: CallOptions) {
  if (needsAuth === false) return true;
  const state: RootState | undefined = dispatchService.getStore()?.getState();
  if (!authorization && state) setAuthorizationHeader(selectors.session.getSessionToken(state));
  return Boolean(authorization);
}

export const getAuthorizationHeader = () => authorization;

export function setAuthorizationHeader(token?: string | null) {
  authorization = token ? `Bearer ${token}` : undefined;
}

export function removeAuthorizationHeader() {
  authorization = undefined;
}

export function setLanguageHeader(code: string) {
  language = code;
}

export function changeBaseUrl(url: string) {
  baseUrl = url;
}

export const getSession = () => session.signal;

/** Called when the session ends. All calls under way fail, and so does the work that waits for their answers. */
export function cancelAllRequests() {
  session.abort();
  session = new AbortController();
}

/**
 * By this name, a request is recognised when it is sent again. It holds the fields, because one address takes both the
 * name and the height, but not what they contain: somebody may have corrected that.
 */
const nameRequest = ({ method, path, data }: Call) => [method, path, ...Object.keys(data ?? {})].join(' ');

/** People needn't read any longer that something has failed when it has worked since. */
function endAlert(call: Call) {
  const request = nameRequest(call);
  const state: RootState | undefined = dispatchService.getStore()?.getState();
  const isTold = state && selectors.ui.getAlerts(state).some(({ requests }) => requests?.includes(request));
  if (isTold) dispatch(actions.ui.settleRequest(request));
}

function toRequest(
  { method, path, data, needsAuth, limit = usualLimit }: Call,
  signal: AbortSignal,
): Exchange {
  const isElsewhere = /^[a-z][a-z\d+.-]*:/i.test(path);
  return {
    method,
    url: isElsewhere ? path : `${baseUrl.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`,
    headers: {
      'X-Device-Info': deviceHeader,
      'Accept-Language': language,
      'Content-Type': data === undefined ? undefined : 'application/json',
      Authorization: needsAuth === false || isElsewhere ? undefined : authorization,
    },
    data,
    limit,
    signal,
  };
}

function throwIfEnded(ofSession: AbortSignal) {
  if (ofSession.aborted) throw createRequestError('The session has ended', { isCancel: true });
}

function createRefusal({ status, data }: ApiReply) {
  const reason = readField(data, 'error_message');
  const isTold = typeof reason === 'string' && reason !== '';
  const message = isTold ? reason : `Request failed with status code ${status}`;
  return createRequestError(message, { responseStatus: status });
}

/** A header takes no letters beyond ASCII, but models have names in every language. */
function toHeader(record: object) {
  return JSON.stringify(record).replace(
    /[^ -~]/g,
    (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}
