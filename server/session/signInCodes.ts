import { randomInt } from 'node:crypto';
import type { BackendContext } from '../frame/context';

const codeLife = 10 * 60_000;
const mostTries = 5;
/** How long a code can be used again after its first use: the reply to that may have got lost. */
const grace = 60_000;

/** One-time codes, by client. They live in memory: a restart of the backend ends them. */
export function createSignInCodes({ now, testCode }: Pick<BackendContext, 'now' | 'testCode'>) {
  const codes = new Map<string, { digits: string; expiresAt: number; triesLeft: number }>();
  return {
    /** A new code ends the one before. */
    create: (client: string) => {
      const digits = String(randomInt(1_000_000)).padStart(6, '0');
      codes.set(client, { digits, expiresAt: now().getTime() + codeLife, triesLeft: mostTries });
      return digits;
    },
    /**
     * Whether it is the right code. After its first use it is good for another minute. Five wrong tries end it, so that
     * nobody can guess it.
     */
    use: (client: string, digits: string) => {
      const code = codes.get(client);
      if (!code || code.expiresAt <= now().getTime()) return false;
      const isRight = digits === code.digits || (testCode !== undefined && digits === testCode);
      if (isRight) code.expiresAt = Math.min(code.expiresAt, now().getTime() + grace);
      else code.triesLeft -= 1;
      if (code.triesLeft === 0) codes.delete(client);
      return isRight;
    },
  };
}
