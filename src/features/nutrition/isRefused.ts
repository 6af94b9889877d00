import { mayPassLater } from '@/api/mayPassLater';
import { isManualError } from '@/utils/ManualError';

/** The server has understood and said no. What was only cut short, by a sign-in for instance, is sent again. */
export const isRefused = (error: unknown) =>
  !mayPassLater(error) && !(isManualError(error) && error.isCancel);
