/**
 * A failure that the app understands. Its message is a key of the "exceptions" texts without their namespace,
 * a translated text, or what the server said.
 */
export class ManualError extends Error {
  /**
   * `isManualError` looks at this and not at the class, because an error can lose its class on its way through a
   * library.
   */
  readonly isManualError = true;
  readonly isSilent: boolean;
  /** If true, people don't see this message, but the one that the caller has chosen for the failure. */
  overrideMessageWithFallback = false;
  /** The HTTP status, or the `status` of the reply's body. */
  responseStatus?: number | string;
  /** The request that has failed, see `nameRequest`. */
  request?: string;
  /** The request was cancelled before it was sent. */
  isCancel?: boolean;

  constructor(message?: string, isSilent = false, options?: ErrorOptions) {
    super(message, options);
    this.name = 'ManualError';
    this.isSilent = isSilent;
    if (isManualError(options?.cause)) this.request = options.cause.request;
  }
}

export const isManualError = (error: unknown): error is ManualError =>
  typeof error === 'object' && error !== null && 'isManualError' in error && error.isManualError === true;
