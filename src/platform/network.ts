import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { appState } from './appState';
import type { Network } from './network.types';

export type { Reachability } from './network.types';

const read = ({ isInternetReachable }: NetworkState) => isInternetReachable ?? null;

/** Milliseconds after the return to the front. Right then, Android may still say what it tells an app in the back. */
const timeToArrive = 1000;

export const network: Network = {
  isReachable: async () => read(await getNetworkStateAsync()),

  onReport(listener) {
    let reports = 0;
    const subscription = addNetworkStateListener((state) => {
      reports += 1;
      listener(read(state));
    });
    const ask = () => {
      const known = reports;
      getNetworkStateAsync().then(
        (state) => {
          // If a change has been reported before this answer came, the answer is the older news.
          if (reports === known) listener(read(state));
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
