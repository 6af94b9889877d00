import type { Network, Reachability } from './network.types';

export type { Reachability } from './network.types';

const secondsBetweenChecks = 15;
const secondsForAnAnswer = 10;

const listeners = new Set<(isReachable: Reachability) => void>();
let known: Reachability = null;
let latestCheck = 0;
let nextCheck: ReturnType<typeof setTimeout> | undefined;

/** Asks whether there is internet. If that has changed, all listeners are told, not only who asked. */
async function check() {
  latestCheck += 1;
  const thisCheck = latestCheck;
  clearTimeout(nextCheck);
  const isReachable = navigator.onLine && (await isThisSiteReachable());
  if (thisCheck !== latestCheck) return isReachable;
  // When a router gets its internet back, the browser reports nothing. So we ask again after a while.
  const isWorthAnotherTry = !isReachable && navigator.onLine && listeners.size > 0;
  if (isWorthAnotherTry) nextCheck = setTimeout(check, secondsBetweenChecks * 1000);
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
