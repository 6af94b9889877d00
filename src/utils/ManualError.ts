/**
 * A failure that the app understands. Its message is a key of the "exceptions" texts without their namespace,
 * a translated text, or what the server said.
 */
export class ManualError extends Error {
  /** Tested in place of the class, which an error loses on its way through a library. */
  readonly isManualError = true;
  readonly isSilent: boolean;
  /** True: the text that the caller of the failed work names is shown, not this message. */
  overrideMessageWithFallback = false;
  /** The HTTP status, or the `status` of the reply's body. */
  responseStatus?: number | string;
  /** The request was cancelled before it was sent. */
  isCancel?: boolean;

  constructor(message?: string, isSilent = false, options?: ErrorOptions) {
    super(message, options);
    this.name = 'ManualError';
    this.isSilent = isSilent;
  }
}

export const isManualError = (error: unknown): error is ManualError =>
  typeof error === 'object' && error !== null && 'isManualError' in error && error.isManualError === true;
