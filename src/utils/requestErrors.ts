import { isManualError } from './ManualError';
import { readField } from './readField';

/** The HTTP status behind an error, if a request caused it. */
export const getRequestStatus = (error: unknown) =>
  isManualError(error) ? error.responseStatus : readField(readField(error, 'request'), 'status');

export const isRequestError = (error: unknown) => typeof getRequestStatus(error) === 'number';
