import { randomInt } from 'node:crypto';
import type { BackendContext } from '../frame/context';

const LIFE = 10 * 60_000;
const TRIES = 5;

/** One-time codes, by client. They live in memory: a restart of the backend ends them. */
export function createSignInCodes({ now, testCode }: Pick<BackendContext, 'now' | 'testCode'>) {
  const codes = new Map<string, { digits: string; expiresAt: number; triesLeft: number }>();
  return {
    /** A new code ends the one before. */
    create: (client: string) => {
      const digits = String(randomInt(1_000_000)).padStart(6, '0');
      codes.set(client, { digits, expiresAt: now().getTime() + LIFE, triesLeft: TRIES });
      return digits;
    },
    /** True once for the right code. Wrong tries end it, so that it can't be guessed. */
    use: (client: string, digits: string) => {
      const code = codes.get(client);
      if (!code || code.expiresAt <= now().getTime()) return false;
      const isRight = digits === code.digits || (testCode !== undefined && digits === testCode);
      code.triesLeft -= 1;
      if (isRight || code.triesLeft === 0) codes.delete(client);
      return isRight;
    },
  };
}
