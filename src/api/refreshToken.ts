import { actions } from '@/core/actions';
import { dispatch, dispatchService } from '@/core/dispatchService';
import type { RootState } from '@/core/rootState';
import type { ApiResponseBody } from '@/records/api';
import { isManualError } from '@/utils/ManualError';
import { sessionEnded } from '@/utils/requestErrors';
import { mayPassLater } from './mayPassLater';
import { getAuthorizationHeader, sendCall, setAuthorizationHeader } from './sendCall';

export interface AuthTokenResponse extends ApiResponseBody {
  id_token?: string;
  refresh_token?: string;
}

/** Milliseconds. All calls that were refused with the old token wait for the new one. */
const renewalLimit = 30_000;

export const refreshSessionToken = (refresh_token: string) =>
  sendCall<AuthTokenResponse | undefined>({
    method: 'post',
    path: '/api/auth/refresh',
    data: { refresh_token },
    needsAuth: false,
    limit: renewalLimit,
  });

/**
 * Renews the session's tokens. Returns the new "Authorization" header, or undefined if there is none. The session ends
 * only if the server refuses the refresh token. If the server is at fault or the connection is dead, this throws, and
 * the person stays signed in: a run of theirs may still wait to be saved.
 */
export async function refreshToken(): Promise<string | undefined> {
  const state: RootState | undefined = dispatchService.getStore()?.getState();
  const { token, refreshToken: renewal } = state?.session ?? {};
  // During a sign-in, calls already carry a new token that isn't stored yet. The stored refresh token belongs to
  // another one.
  if (!renewal || getAuthorizationHeader() !== `Bearer ${token}`) return undefined;
  try {
    const { data } = await refreshSessionToken(renewal);
    if (!data?.id_token || !data.refresh_token) return undefined;
    setAuthorizationHeader(data.id_token);
    dispatch(actions.session.setSessionToken(data.id_token, data.refresh_token));
    return getAuthorizationHeader();
  } catch (error) {
    if (isManualError(error) && isRefusal(error.responseStatus)) dispatch(actions.session.expire());
    else if (mayPassLater(error)) throw error;
    return undefined;
  }
}

const isRefusal = (status: unknown) => status === 400 || status === sessionEnded;
