import type { Network, Reachability } from './network.types';

export type { Reachability } from './network.types';

const shortestPause = 1;
const longestPause = 15;
const secondsForAnAnswer = 10;

const listeners = new Set<(isReachable: Reachability) => void>();
let known: Reachability = null;
let latestCheck = 0;
/** Seconds to wait before we ask again. */
let pause = shortestPause;
let nextCheck: ReturnType<typeof setTimeout> | undefined;

/** Asks whether there is internet. If that has changed, all listeners are told, not only who asked. */
async function check() {
  latestCheck += 1;
  const thisCheck = latestCheck;
  clearTimeout(nextCheck);
  const isReachable = navigator.onLine && (await isThisSiteReachable());
  if (thisCheck !== latestCheck) return isReachable;
  // Right after the browser has found a network, requests can still fail. And when a router gets its internet back, the
  // browser reports nothing. So we ask again: soon at first, then less and less often.
  const isWorthAnotherTry = !isReachable && navigator.onLine && listeners.size > 0;
  if (isWorthAnotherTry) nextCheck = setTimeout(check, pause * 1000);
  pause = isWorthAnotherTry ? Math.min(pause * 2, longestPause) : shortestPause;
  if (isReachable !== known) {
    known = isReachable;
    for (const listener of [...listeners]) listener(isReachable);
  }
  return isReachable;
}

/**
 * Browsers say that they are online as soon as there is any network, even behind a router without internet. So we
 * request this site itself, past the cache. Any answer means that the internet is there.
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
