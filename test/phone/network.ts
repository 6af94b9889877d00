import type { Network, Reachability } from '../../src/platform/network.types';

const listeners = new Set<(isReachable: Reachability) => void>();

export const phoneNetwork = {
  isReachable: true as Reachability,

  /** Changes whether there is internet, and tells the app. */
  report(isReachable: Reachability) {
    phoneNetwork.isReachable = isReachable;
    for (const listener of [...listeners]) listener(isReachable);
  },

  /** For tests that kill the app: nobody listens any more. */
  reset(isReachable: Reachability = true) {
    listeners.clear();
    phoneNetwork.isReachable = isReachable;
  },
};

export const network: Network = {
  isReachable: async () => phoneNetwork.isReachable,

  onReport(listener) {
    listeners.add(listener);
    Promise.resolve().then(() => listeners.has(listener) && listener(phoneNetwork.isReachable));
    return () => void listeners.delete(listener);
  },
};
