import type { StoreReview } from './storeReview.types';

/** A browser comes from no store. */
export const storeReview: StoreReview = { request: async () => {} };
