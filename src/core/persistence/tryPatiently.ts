import { appState } from '@/platform/appState';

const pauses = [100, 300, 1000, 3000];
const mostTriesUnseen = 2;

/** Storage may be busy for a while. Gives nothing when it never answers. */
export async function tryPatiently<T>(work: () => Promise<T>): Promise<T | undefined> {
  for (let tries = 0; ; tries++) {
    try {
      return await work();
    } catch {
      // A phone just switched on may start the app, but keeps files and secrets shut until somebody unlocks it.
      if (appState.current() === 'background') tries = Math.min(tries, mostTriesUnseen);
      const pause = pauses[tries];
      if (!pause) return undefined;
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
}
