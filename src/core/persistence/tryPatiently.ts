import { appState } from '@/platform/appState';

const pauses = [100, 300, 1000, 3000];
const mostTriesUnseen = 2;

/** Tries several times, because storage may be busy for a while. Returns undefined if it never answers. */
export async function tryPatiently<T>(work: () => Promise<T>): Promise<T | undefined> {
  for (let tries = 0; ; tries++) {
    try {
      return await work();
    } catch {
      // A phone that was just switched on may start the app in the background, but gives no access to files and secrets
      // until somebody unlocks it. So in the background, this goes on for as long as it takes.
      if (appState.current() === 'background') tries = Math.min(tries, mostTriesUnseen);
      const pause = pauses[tries];
      if (!pause) return undefined;
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
}
