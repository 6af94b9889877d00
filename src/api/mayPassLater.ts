import { isManualError } from '@/utils/ManualError';
import { connectionLoss, sessionEnded } from '@/utils/requestErrors';

/** No answer came: the next request will most likely get none either. */
export const isConnectionLost = (error: unknown) =>
  isManualError(error) && connectionLoss.test(error.message);

/**
 * Whether the same request can succeed another time: not when the server has understood and refused it. What was only
 * cut short, by a sign-in for instance, can.
 */
export function mayPassLater(error: unknown) {
  if (!isManualError(error)) return false;
  if (error.isCancel || isConnectionLost(error)) return true;
  const status = Number(error.responseStatus);
  return status >= 500 || status === sessionEnded || status === 408 || status === 429;
}
