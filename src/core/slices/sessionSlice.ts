import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';

export interface SessionTokens {
  /** Sent with each request. The whole app takes somebody for signed in if a token is stored. */
  token: string | null;
  refreshToken: string | null;
}

interface SessionState extends SessionTokens {
  /** The last sign-in code that was sent to somebody: where to, and when. */
  codeOrder?: { email: string; at: string };
}

const initialState: SessionState = { token: null, refreshToken: null };

export const SessionSlice = createSlice({
  name: 'session',
  initialState,
  reducers: {
    setSessionToken: {
      prepare: (token: string | null, refreshToken: string | null) => ({ payload: { token, refreshToken } }),
      reducer: (_state, { payload }: PayloadAction<SessionTokens>) => payload,
    },
    setCodeOrder(state, { payload }: PayloadAction<SessionState['codeOrder']>) {
      state.codeOrder = payload;
    },
    resetSession: () => initialState,
    initAuth: {
      prepare: (email: string, isRegistering?: boolean, successMessage?: string, withReset = false) => ({
        payload: { email, isRegistering, successMessage, withReset },
      }),
      reducer: unchanged,
    },
    loginUser: {
      prepare: (otp: string, email: string, isRegistering?: boolean) => ({
        payload: { otp, email, isRegistering },
      }),
      reducer: unchanged,
    },
    loginFakeUser: carries<string>(),
    initFastAuth: carries<string>(),
    logOut: unchanged,
    /** The server has ended the session. Nobody asked for it, so no run may be lost by it. */
    expire: unchanged,
    /** Dispatched when nothing of the person is left in the state. It makes the storage delete all earlier rows. */
    forgetPerson: unchanged,
  },
});

export const sessionConfig: PersistConfig<SessionState> = { key: 'session', secure: true };

/** Selectors ask for the slices they read and no more, so no slice has to know the root state. */
interface WithSession {
  session: SessionState;
}

export const sessionSelectors = {
  getSessionToken: (state: WithSession) => state.session.token,
  getSessionRefreshToken: (state: WithSession) => state.session.refreshToken,
  getCodeOrder: (state: WithSession) => state.session.codeOrder,
};
