/**
 * Holds back the next error that nobody catches until `prepare` has run; then the error is reported as usual, also to
 * listeners that were added in the meantime. Returns a function that ends this.
 */
export type DelayUncaughtErrors = (prepare: () => Promise<unknown>) => () => void;
