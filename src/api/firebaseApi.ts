import { settings } from '@/config/settings';
import { secureStorage } from '@/platform/secureStorage';
import { readField } from '@/utils/readField';
import { type ApiReply, type Exchange, exchange } from './exchange';
import { getSession } from './sendCall';

/** Who is signed in to the identity service. */
export interface IdentityUser {
  email: string;
  idToken: string;
  refreshToken: string;
  /** Milliseconds since the epoch. */
  expiresAt: number;
}

/** What is thrown when a call to the service fails. */
export interface IdentityError {
  type: 'firebase';
  title: 'Error';
  message: string;
  code: string;
  /** The HTTP status. Absent if no reply has come. */
  status?: number;
}

interface SignInReply {
  idToken: string;
  refreshToken: string;
  /** Seconds, as text. */
  expiresIn: string;
}

interface RenewalReply {
  id_token: string;
  refresh_token: string;
  expires_in: string;
}

const safeKey = 'identityUser';
const limit = 15_000;
/**
 * Milliseconds. A token that expires sooner than this is renewed first, because it could expire on its way to the
 * service.
 */
const shortestLife = 60_000;

let restoring: Promise<void> | undefined;

/**
 * Sign-in to the identity service by e-mail and password, and the service's database. It holds one flag for each
 * client: whether their first run is done.
 */
export const FirebaseApi = {
  /** False in builds whose settings don't name the service's addresses. */
  isAvailable: () => Boolean(settings.firebaseAuthUrl && settings.firebaseDatabaseUrl),

  /** After a start of the app, this is null until `restore` has resolved. */
  auth: { currentUser: null as IdentityUser | null },

  restore() {
    restoring ??= readStoredUser();
    return restoring;
  },

  async signInEmailPass(email: string, password: string) {
    const session = getSession();
    const { data } = await ask<SignInReply>({
      method: 'post',
      url: `${below(settings.firebaseAuthUrl, 'accounts:signInWithPassword')}?key=${settings.firebaseApiKey}`,
      data: { email, password, returnSecureToken: true },
    });
    // If the person has signed out while we waited for the answer, they stay signed out.
    if (session.aborted) return;
    await keepUser({ email, ...toTokens(data.idToken, data.refreshToken, data.expiresIn) });
  },

  async signOut() {
    await FirebaseApi.restore();
    await keepUser(null);
  },

  async getUserToken(forceRefresh = false) {
    await FirebaseApi.restore();
    const user = FirebaseApi.auth.currentUser;
    if (!user || (!forceRefresh && user.expiresAt - Date.now() > shortestLife)) return user?.idToken;
    const renewed = await renewTokens(user);
    // Somebody may have signed out, or in, while we waited for the answer. Then the renewed token isn't stored.
    if (FirebaseApi.auth.currentUser === user) await keepUser(renewed);
    return FirebaseApi.auth.currentUser?.idToken;
  },

  db: {
    /** Null as long as nothing has been written for this client. */
    async readFirstRun(code: string) {
      const { data } = await askDatabase<boolean | null>(code, { method: 'get' });
      return data;
    },
    async writeFirstRun(code: string, isCompleted: boolean) {
      await askDatabase(code, { method: 'put', data: JSON.stringify(isCompleted) });
    },
  },
};

/** Returns null if the service no longer renews the token. The person then has to be signed in again. */
async function renewTokens(user: IdentityUser): Promise<IdentityUser | null> {
  try {
    const { data } = await ask<RenewalReply>({
      method: 'post',
      url: `${below(settings.firebaseTokenUrl, 'token')}?key=${settings.firebaseApiKey}`,
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      data: `grant_type=refresh_token&refresh_token=${encodeURIComponent(user.refreshToken)}`,
    });
    return { ...user, ...toTokens(data.id_token, data.refresh_token, data.expires_in) };
  } catch (error) {
    if (readField(error, 'status') === 400) return null;
    throw error;
  }
}

async function askDatabase<Body>(code: string, request: Pick<Exchange, 'method' | 'data'>) {
  const token = await FirebaseApi.getUserToken();
  if (!token) throw createError('Nobody is signed in', 'auth/no-current-user');
  const node = below(settings.firebaseDatabaseUrl, `firstRuns/${encodeURIComponent(code)}.json`);
  return ask<Body>({
    ...request,
    url: `${node}?auth=${encodeURIComponent(token)}`,
    headers: { 'Content-Type': 'application/json' },
  });
}

async function ask<Body>(request: Omit<Exchange, 'limit'>): Promise<ApiReply<Body>> {
  const reply = await exchange<Body>({ ...request, limit }).catch((error: Error) => {
    throw createError(error.message, 'auth/network-request-failed');
  });
  if (reply.status >= 200 && reply.status <= 299) return reply;
  const error = readField(reply.data, 'error');
  const told = typeof error === 'string' ? error : readField(error, 'message');
  const reason = typeof told === 'string' && told ? told : `Status ${reply.status}`;
  throw createError(reason, reason, reply.status);
}

const createError = (message: string, code: string, status?: number): IdentityError => ({
  type: 'firebase',
  title: 'Error',
  message,
  code,
  status,
});

const toTokens = (idToken: string, refreshToken: string, secondsLeft: string) => ({
  idToken,
  refreshToken,
  expiresAt: Date.now() + Number(secondsLeft) * 1000,
});

async function keepUser(user: IdentityUser | null) {
  FirebaseApi.auth.currentUser = user;
  await secureStorage.write(safeKey, JSON.stringify(user));
}

async function readStoredUser() {
  try {
    const user: IdentityUser | null = JSON.parse((await secureStorage.read(safeKey)) ?? 'null');
    FirebaseApi.auth.currentUser ??= user;
  } catch {
    // The phone's safe can't be read, or holds something else. The next sign-in overwrites it.
  }
}

const below = (url: string, path: string) => `${url.replace(/\/+$/, '')}/${path}`;
