import type { StoreReview } from './storeReview.types';

/** A web page comes from no app store, so nobody can rate it there. */
export const storeReview: StoreReview = { request: async () => {} };
