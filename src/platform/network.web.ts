import type { Network } from './network.types';

export type { Reachability } from './network.types';

const secondsBetweenChecks = 15;
const secondsForAnAnswer = 10;

/**
 * A browser calls itself online as soon as there is any network, a router without a line included. So it is
 * asked for this site, past its cache: any answer will do.
 */
async function isReachable() {
  if (!navigator.onLine) return false;
  const limit = AbortSignal.timeout(secondsForAnAnswer * 1000);
  try {
    await fetch(document.baseURI, { method: 'HEAD', cache: 'no-store', signal: limit });
    return true;
  } catch {
    return false;
  }
}

export const network: Network = {
  isReachable,

  onReport(listener) {
    let latestCheck = 0;
    let nextCheck: ReturnType<typeof setTimeout> | undefined;
    let reported: boolean | undefined;

    async function check() {
      latestCheck += 1;
      const thisCheck = latestCheck;
      clearTimeout(nextCheck);
      const isReached = await isReachable();
      if (thisCheck !== latestCheck) return;
      // No event tells that the line behind the router is back.
      if (!isReached && navigator.onLine) nextCheck = setTimeout(check, secondsBetweenChecks * 1000);
      if (isReached !== reported) listener(isReached);
      reported = isReached;
    }

    window.addEventListener('online', check);
    window.addEventListener('offline', check);
    document.addEventListener('visibilitychange', check);
    check();
    return () => {
      latestCheck += 1;
      clearTimeout(nextCheck);
      window.removeEventListener('online', check);
      window.removeEventListener('offline', check);
      document.removeEventListener('visibilitychange', check);
    };
  },
};
