/**
 * Lets the next error that nobody catches wait for `prepare`; then it takes its usual way again, past whoever
 * listens for such errors by then. Returns the end of waiting.
 */
export type DelayUncaughtErrors = (prepare: () => Promise<void>) => () => void;
