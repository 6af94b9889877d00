import { t } from '@/locales';
import type { ApiResponseBody } from '@/records/api';
import { ManualError } from './ManualError';

/**
 * Judges the body of a reply that arrived with a success status. A failed one is thrown as a `ManualError`,
 * whose message is the text of the given key of "exceptions", else what the server said.
 * Returns whether the reply failed, for callers that don't want it thrown.
 */
export function handleApiError(
  body: ApiResponseBody | null | undefined,
  key?: string,
  shouldThrow = true,
  emptyIsError = true,
): boolean {
  const hasFailed = body ? isFailure(body) : emptyIsError;
  if (!hasFailed || !shouldThrow) return hasFailed;

  const message = key ? t.dynamic(`exceptions:${key}`) : body?.error_message || 'unexpected';
  const error = new ManualError(message);
  error.responseStatus = body?.status;
  throw error;
}

export const handleSilentApiError = (body: ApiResponseBody | null | undefined) =>
  handleApiError(body, undefined, false);

/** The `status` of a plan or a meal is a text, and says nothing about a failure. */
function isFailure({ status, success }: ApiResponseBody) {
  return (typeof status === 'number' && status >= 500 && status <= 599) || success === false;
}
