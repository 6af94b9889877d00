import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import type { Network } from './network.types';

export type { Reachability } from './network.types';

const read = ({ isInternetReachable }: NetworkState) => isInternetReachable ?? null;

export const network: Network = {
  isReachable: async () => read(await getNetworkStateAsync()),

  onReport(listener) {
    let hasReported = false;
    const subscription = addNetworkStateListener((state) => {
      hasReported = true;
      listener(read(state));
    });
    getNetworkStateAsync().then(
      (state) => {
        // If a change has been reported before this answer came, the answer is the older news.
        if (!hasReported) listener(read(state));
      },
      () => {},
    );
    return () => {
      hasReported = true;
      subscription.remove();
    };
  },
};
