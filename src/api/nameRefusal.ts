import { isManualError, ManualError } from '@/utils/ManualError';
import { mayPassLater } from './mayPassLater';

/**
 * For the workers of `takeUntilDone`. People are told what was refused, by the key of the failed work among the
 * "exceptions" texts. Everything else is tried again, and told to nobody.
 */
export function nameRefusal(error: unknown, key: string) {
  const isCancelled = isManualError(error) && error.isCancel;
  if (isCancelled || mayPassLater(error)) return error;
  return new ManualError(key, false, { cause: error });
}
