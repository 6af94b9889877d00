import { ManualError } from '@/utils/ManualError';

export function createRequestError(
  message: string,
  details: Pick<ManualError, 'responseStatus' | 'isCancel'> = {},
): ManualError {
  // People are told which of their work has failed, rather than what the connection or the server said.
  return Object.assign(new ManualError(message), { overrideMessageWithFallback: true }, details);
}
