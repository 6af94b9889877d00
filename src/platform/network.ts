import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { appState } from './appState';
import type { Network } from './network.types';

export type { Reachability } from './network.types';

/**
 * Any network counts: Android asks Google whether there is internet behind it, and not everybody can reach Google. Of a
 * satellite, the library only says that its internet can be reached.
 */
const read = ({ isConnected, isInternetReachable }: NetworkState) =>
  (isConnected || isInternetReachable) ?? null;

/** Milliseconds after the return to the front. Right then, Android may still say what it tells an app in the back. */
const timeToArrive = 1000;

export const network: Network = {
  isReachable: async () => read(await getNetworkStateAsync()),

  onReport(listener) {
    let reports = 0;
    let latest: NetworkState = {};
    const tell = (state: NetworkState) => {
      // Somebody has signed in to a hotel's network, or a router has its internet back. What has failed until now is
      // tried again, as if the network were a new one.
      const isConfirmed = latest.isConnected && !latest.isInternetReachable && state.isInternetReachable;
      latest = state;
      if (isConfirmed) listener(null);
      listener(read(state));
    };
    const subscription = addNetworkStateListener((state) => {
      reports += 1;
      tell(state);
    });
    const ask = () => {
      const known = reports;
      getNetworkStateAsync().then(
        (state) => {
          // If a change has been reported before this answer came, the answer is the older news.
          if (reports === known) tell(state);
        },
        () => {},
      );
    };
    ask();

    // Android may tell an app in the back that there is no internet, and nothing when it is in front again.
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopWatching = appState.onChange((state) => {
      clearTimeout(timer);
      if (state === 'active') timer = setTimeout(ask, timeToArrive);
    });
    return () => {
      reports += 1;
      clearTimeout(timer);
      stopWatching();
      subscription.remove();
    };
  },
};
