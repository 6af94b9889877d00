import { ManualError } from '@/utils/ManualError';

export function createRequestError(
  message: string,
  details: Pick<ManualError, 'responseStatus' | 'isCancel' | 'request'> = {},
): ManualError {
  // If the caller has a text for what could not be done ("your run was not saved"), people are shown that, and not the
  // message of the server or the connection.
  return Object.assign(new ManualError(message), { overrideMessageWithFallback: true }, details);
}

/** No answer came, or none from the server itself: the same request may succeed later. */
export const createConnectionError = () => createRequestError('Network Error');
