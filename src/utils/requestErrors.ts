import { isManualError } from './ManualError';
import { readField } from './readField';

/** How the HTTP client words a lost connection and a request that ran out of time. */
export const connectionLoss = /^(Network Error|timeout of \d+ms exceeded)$/;

/** The HTTP status with which the server says that the session has ended. */
export const sessionEnded = 401;

/** The HTTP status behind an error, if a request caused it. */
export const getRequestStatus = (error: unknown) =>
  isManualError(error) ? error.responseStatus : readField(readField(error, 'request'), 'status');

export const isRequestError = (error: unknown) => typeof getRequestStatus(error) === 'number';
