import type { Network, Reachability } from './network.types';

export type { Reachability } from './network.types';

const secondsBetweenChecks = 15;
const secondsForAnAnswer = 10;

const listeners = new Set<(isReachable: Reachability) => void>();
let known: Reachability = null;
let latestCheck = 0;
let nextCheck: ReturnType<typeof setTimeout> | undefined;

/** Whoever asks may be the first to find the connection gone, so everybody hears of the answer. */
async function check() {
  latestCheck += 1;
  const thisCheck = latestCheck;
  clearTimeout(nextCheck);
  const isReachable = navigator.onLine && (await isThisSiteReachable());
  if (thisCheck !== latestCheck) return isReachable;
  // No event tells that the connection behind a router is back.
  const isWorthAnotherTry = !isReachable && navigator.onLine && listeners.size > 0;
  if (isWorthAnotherTry) nextCheck = setTimeout(check, secondsBetweenChecks * 1000);
  if (isReachable !== known) {
    known = isReachable;
    for (const listener of [...listeners]) listener(isReachable);
  }
  return isReachable;
}

/**
 * A browser calls itself online as soon as there is any network, a router without internet included. So it is
 * asked for this site, past its cache: any answer will do.
 */
async function isThisSiteReachable() {
  const signal = AbortSignal.timeout(secondsForAnAnswer * 1000);
  try {
    await fetch(document.baseURI, { method: 'HEAD', cache: 'no-store', signal });
    return true;
  } catch {
    return false;
  }
}

window.addEventListener('online', check);
window.addEventListener('offline', check);
document.addEventListener('visibilitychange', check);

export const network: Network = {
  isReachable: check,

  onReport(listener) {
    listeners.add(listener);
    if (known !== null) listener(known);
    check();
    return () => void listeners.delete(listener);
  },
};
