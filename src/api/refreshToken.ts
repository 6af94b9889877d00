import { actions } from '@/core/actions';
import { dispatch, dispatchService } from '@/core/dispatchService';
import type { RootState } from '@/core/rootState';
import type { ApiResponseBody } from '@/records/api';
import { isManualError } from '@/utils/ManualError';
import { mayPassLater } from './mayPassLater';
import { getAuthorizationHeader, sendCall, setAuthorizationHeader } from './sendCall';

export interface AuthTokenResponse extends ApiResponseBody {
  id_token?: string;
  refresh_token?: string;
}

/** Every other call waits for the answer, so it gets less time than they do. */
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
 * Renews the session's tokens and gives the new "Authorization", or nothing when there is none to be had. Only a
 * server that refuses the refresh token ends the session. A server at fault or a dead connection leaves everything as
 * it was, a run that waits to be saved among it, and is what the waiting calls fail with.
 */
export async function refreshToken(): Promise<string | undefined> {
  const state: RootState | undefined = dispatchService.getStore()?.getState();
  const { token, refreshToken: renewal } = state?.session ?? {};
  // Until a sign-in is complete, calls carry a token that is not the stored session's.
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

const isRefusal = (status: unknown) => status === 400 || status === 401;
