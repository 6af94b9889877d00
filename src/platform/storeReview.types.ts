export interface StoreReview {
  /** Shows the app store's own question for a rating, if the phone has one. The system decides how often. */
  request: () => Promise<void>;
}
