import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { StoreReview } from './storeReview.types';

export const storeReview: StoreReview = {
  request: async () => {
    if (await isAvailableAsync()) await requestReview();
  },
};
