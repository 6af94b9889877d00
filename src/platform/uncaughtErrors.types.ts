/**
 * The next error that nobody catches waits for `prepare`. Then it takes its usual way, past whoever listens for
 * such errors by that time. Returns the end of waiting.
 */
export type DelayUncaughtErrors = (prepare: () => Promise<unknown>) => () => void;
