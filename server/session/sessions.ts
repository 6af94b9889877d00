import { createHash, randomBytes } from 'node:crypto';
import type { BackendContext } from '../frame/context';
import { Refusal } from '../frame/Refusal';

const minute = 60_000;
const idTokenLife = 60 * minute;
const refreshTokenLife = 365 * 24 * 60 * minute;
/** How long an old refresh token stays good once its successor is in use: a second tab, say, may still send it. */
const grace = minute;

/** What a session is for. The backend refuses those of the identity service, and the other way round. */
export type Audience = 'backend' | 'identity';

interface Pair {
  audience: Audience;
  idHash: string;
  idExpiresAt: number;
  refreshHash: string;
  refreshExpiresAt: number;
  /**
   * The key of the pair that this one replaced. The old pair stays good until this one is used, because the reply with
   * the new tokens can get lost.
   */
  replaces?: string;
}

export function sessionsOf({ store, now }: Pick<BackendContext, 'store' | 'now'>) {
  const pairs = store.table<Pair>('sessions');

  function issue(code: string, audience: Audience, replaces?: string) {
    const key = `${code}/${randomBytes(9).toString('hex')}`;
    const idToken = `${key}/${newSecret()}`;
    const refreshToken = `${key}/${newSecret()}`;
    pairs.set(key, {
      audience,
      idHash: hash(idToken),
      idExpiresAt: now().getTime() + idTokenLife,
      refreshHash: hash(refreshToken),
      refreshExpiresAt: now().getTime() + refreshTokenLife,
      replaces,
    });
    return { code, idToken, refreshToken, expiresInSeconds: idTokenLife / 1000 };
  }

  function find(token: string, audience: Audience) {
    const key = token.slice(0, token.lastIndexOf('/'));
    const pair = pairs.get(key);
    return pair?.audience === audience ? { key, pair, code: key.slice(0, key.indexOf('/')) } : undefined;
  }

  function retireReplaced(key: string, pair: Pair) {
    if (!pair.replaces) return;
    const old = pairs.get(pair.replaces);
    if (old) {
      pairs.set(pair.replaces, {
        ...old,
        refreshExpiresAt: Math.min(old.refreshExpiresAt, now().getTime() + grace),
      });
    }
    pairs.set(key, { ...pair, replaces: undefined });
  }

  return {
    start: (code: string, audience: Audience) => issue(code, audience),

    /** The client's code, when the token is good. */
    check: (idToken: string, audience: Audience) => {
      const found = find(idToken, audience);
      if (found?.pair.idHash !== hash(idToken)) throw new Refusal(401, 'The session is not known');
      if (found.pair.idExpiresAt <= now().getTime()) throw new Refusal(401, 'The session has expired');
      retireReplaced(found.key, found.pair);
      return found.code;
    },

    refresh: (refreshToken: string, audience: Audience) => {
      const found = find(refreshToken, audience);
      const isGood =
        found?.pair.refreshHash === hash(refreshToken) && found.pair.refreshExpiresAt > now().getTime();
      if (!found || !isGood) throw new Refusal(401, 'The session has ended');
      retireReplaced(found.key, found.pair);
      forgetEnded(found.code);
      return issue(found.code, audience, found.key);
    },

    /** For developers: ends tokens as if an hour had passed or, with `refreshTokensToo`, deletes the sessions. */
    expire: (code: string, { refreshTokensToo }: { refreshTokensToo: boolean }) => {
      for (const [key, pair] of pairs.entries(code)) {
        if (refreshTokensToo) pairs.delete(key);
        else pairs.set(key, { ...pair, idExpiresAt: now().getTime() });
      }
    },
  };

  function forgetEnded(code: string) {
    for (const [key, pair] of pairs.entries(code)) {
      if (Math.max(pair.idExpiresAt, pair.refreshExpiresAt) <= now().getTime()) pairs.delete(key);
    }
  }
}

export function newSecret() {
  return randomBytes(24).toString('base64url');
}

/** The file keeps no token that would open a session. */
export function hash(token: string) {
  return createHash('sha256').update(token).digest('base64url');
}
