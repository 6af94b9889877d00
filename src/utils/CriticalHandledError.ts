import { readField } from './readField';
import { connectionLoss } from './requestErrors';

/** Wraps an error that a workflow caught and can't recover from, so that it is both shown and reported. */
export class CriticalHandledError extends Error {
  readonly isCriticalError = true;
  /** An ignored error may be shown to the person, but is never reported as a crash. */
  readonly isIgnored: boolean;

  constructor(cause: unknown, ignored = false) {
    const message = readField(cause, 'message');
    super(typeof message === 'string' ? message : String(cause));
    this.name = 'CriticalHandledError';
    this.cause = cause;
    this.isIgnored = ignored || connectionLoss.test(this.message) || readField(cause, 'responseStatus') === 0;
  }

  getCause() {
    return this.cause;
  }
}
