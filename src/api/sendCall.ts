import { config } from '@/config/config';
import { dispatchService } from '@/core/dispatchService';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { deviceInfo } from '@/platform/deviceInfo';
import { readField } from '@/utils/readField';
import { cleanReply } from './cleanReply';
import { createRequestError } from './createRequestError';
import { type ApiReply, type Exchange, exchange } from './exchange';

export interface CallOptions {
  /** False: the call goes out signed in or not, and without the session's token. */
  needsAuth?: boolean;
  /** Milliseconds until an unanswered call counts as a lost connection. */
  limit?: number;
}

export interface Call extends CallOptions, Pick<Exchange, 'method' | 'data'> {
  /** Below the backend's address, or a whole address elsewhere. */
  path: string;
}

/** Behind most calls a screen waits. */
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
 * Sends one call as it is; `apiClient` adds the renewal of an expired token. Every answer but a success is
 * thrown. A call belongs to the session that was open when it began, and fails once that has ended.
 */
export async function sendCall<Body>(call: Call, ofSession = getSession()): Promise<ApiReply<Body>> {
  throwIfEnded(ofSession);
  if (!checkForToken(call)) throw createRequestError('No authorization token', { isCancel: true });
  try {
    const reply = await exchange<Body>(toRequest(call, ofSession));
    throwIfEnded(ofSession);
    if (reply.status < 200 || reply.status > 299) throw createRefusal(reply);
    cleanReply(reply.data);
    return reply;
  } catch (error) {
    throwIfEnded(ofSession);
    throw error;
  }
}

/** Whether the call may go out. The stored token becomes the one that calls carry, if there was none yet. */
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

/** Ends the session's calls under way, and with them whatever waits for their answers. */
export function cancelAllRequests() {
  session.abort();
  session = new AbortController();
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
