import type { StoreReview } from '../../src/platform/storeReview.types';

export const phoneReviews = { asked: 0 };

export const storeReview: StoreReview = {
  request: async () => {
    phoneReviews.asked += 1;
  },
};
