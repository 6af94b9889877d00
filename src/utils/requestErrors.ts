import { isManualError } from './ManualError';

/** The HTTP status behind an error, if a request caused it. */
export function getRequestStatus(error: unknown): number | string | undefined {
  if (isManualError(error)) return error.responseStatus;
  const request: { status?: number } | undefined = Object(error).request;
  return request?.status;
}

export const isRequestError = (error: unknown) => typeof getRequestStatus(error) === 'number';
