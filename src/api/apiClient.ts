import { isManualError, type ManualError } from '@/utils/ManualError';
import { sessionEnded } from '@/utils/requestErrors';
import { createRequestError } from './createRequestError';
import type { ApiReply } from './exchange';
import { refreshToken } from './refreshToken';
import {
  type Call,
  type CallOptions,
  checkForToken,
  getAuthorizationHeader,
  getSession,
  sendCall,
} from './sendCall';

export type { ApiReply } from './exchange';
export {
  type CallOptions,
  cancelAllRequests,
  changeBaseUrl,
  checkForToken,
  removeAuthorizationHeader,
  setAuthorizationHeader,
  setLanguageHeader,
} from './sendCall';

/** The app's only way to its backend. Each call gives the reply, or fails with a `ManualError`. */
export const apiClient = {
  get: <Body>(path: string, options?: CallOptions) => send<Body>({ ...options, method: 'get', path }),
  post: <Body>(path: string, data?: unknown, options?: CallOptions) =>
    send<Body>({ ...options, method: 'post', path, data }),
  patch: <Body>(path: string, data?: unknown, options?: CallOptions) =>
    send<Body>({ ...options, method: 'patch', path, data }),
  delete: <Body>(path: string, options?: CallOptions & { data?: unknown }) =>
    send<Body>({ ...options, method: 'delete', path }),
};

/** A token that has expired is renewed, and the call sent once more. */
async function send<Body>(call: Call): Promise<ApiReply<Body>> {
  const session = getSession();
  checkForToken(call);
  const sentWith = getAuthorizationHeader();
  try {
    return await sendCall<Body>(call, session);
  } catch (error) {
    if (!isManualError(error) || error.responseStatus !== sessionEnded) throw error;
    if (call.needsAuth === false) {
      // An error with this status is never shown, because it usually means that the session has ended. Here it means
      // something that people must be told, for example that their code was wrong.
      error.responseStatus = undefined;
      throw error;
    }
    const { request } = error;
    const isRenewed = await hasNewerToken(sentWith).catch((reason: ManualError) => {
      // All calls that wait for the renewal get its error, but each needs the name of its own request.
      throw createRequestError(reason.message, { ...reason, request });
    });
    if (!isRenewed && !session.aborted) throw error;
    return sendCall<Body>(call, session);
  }
}

let renewal: Promise<string | undefined> | undefined;

/**
 * Returns whether there is a newer token than the one that was refused. If several calls were refused with the same
 * token, it is renewed only once.
 */
async function hasNewerToken(refused: string | undefined) {
  const current = getAuthorizationHeader();
  if (current !== refused) return Boolean(current);
  renewal ??= refreshToken().finally(() => {
    renewal = undefined;
  });
  return Boolean(await renewal);
}
