import { reloadAppAsync } from 'expo';
import { runService } from './runService';
import { inTurn } from './storageTurns';

/** Milliseconds. A write that never ends must not keep the page white. */
const longestWait = 30_000;

/** Milliseconds within which the old code has ended. If the phone refuses the restart, writing goes on afterwards. */
const timeToEnd = 5000;

const wait = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/**
 * Starts the app's code anew, but not its process. The run service has to be stopped first: the new code could not do
 * it.
 */
export async function restartApp() {
  await runService.stop().catch(() => {});
  // Nothing may be half written: Android would keep that transaction open, and the new code could store nothing.
  // Can go with Expo SDK 58, which closes the database.
  const turn = new Promise<void>((begin) => {
    inTurn(() => {
      begin();
      return wait(timeToEnd);
    });
  });
  await Promise.race([turn, wait(longestWait)]);
  await reloadAppAsync();
}
