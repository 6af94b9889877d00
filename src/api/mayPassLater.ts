import { isManualError } from '@/utils/ManualError';
import { connectionLoss } from '@/utils/requestErrors';

/** No answer came: the next request will most likely get none either. */
export const isConnectionLost = (error: unknown) =>
  isManualError(error) && connectionLoss.test(error.message);

/** Whether the same request can succeed another time: not when the server has understood and refused it. */
export function mayPassLater(error: unknown) {
  if (isConnectionLost(error)) return true;
  const status = isManualError(error) ? Number(error.responseStatus) : 0;
  return status >= 500 || status === 401 || status === 408 || status === 429;
}
