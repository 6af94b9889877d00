import { isManualError } from '@/utils/ManualError';
import { readField } from '@/utils/readField';
import { getRequestStatus } from '@/utils/requestErrors';
import { getMessage } from './errorTexts';

export const ErrorTypes = {
  /** Errors that the app has made itself, also for failed requests, and all that are neither of the two below. */
  APP: 'app',
  /** A failed request that wasn't sent with the app's own client. */
  REQUEST: 'request',
  /** Work that was given up on purpose, such as a cancelled request. */
  IGNORED: 'ignored',
} as const;
export type ErrorTypes = (typeof ErrorTypes)[keyof typeof ErrorTypes];

export interface AppErrorObject {
  type: ErrorTypes;
  /** 0 if there was no answer. */
  status: number;
  message?: string;
}

export function generateAppErrorObject({ error }: { error: unknown }): AppErrorObject {
  const status = getRequestStatus(error);
  return {
    type: getType(error, status),
    status: typeof status === 'number' ? status : 0,
    message: getMessage(error),
  };
}

function getType(error: unknown, status: unknown): ErrorTypes {
  if (isManualError(error)) return ErrorTypes.APP;
  const name = readField(error, 'name');
  if (name === 'AbortError' || name === 'CanceledError') return ErrorTypes.IGNORED;
  return typeof status === 'number' ? ErrorTypes.REQUEST : ErrorTypes.APP;
}
