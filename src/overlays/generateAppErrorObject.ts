import { isManualError } from '@/utils/ManualError';
import { readField } from '@/utils/readField';
import { getRequestStatus } from '@/utils/requestErrors';
import { getMessage } from './errorTexts';

export const ErrorTypes = {
  /** Of the app's own making, its client's failed requests among them; and whatever else was thrown. */
  APP: 'app',
  /** A request that went past the app's client. */
  REQUEST: 'request',
  /** Work that was given up on purpose. */
  IGNORED: 'ignored',
} as const;
export type ErrorTypes = (typeof ErrorTypes)[keyof typeof ErrorTypes];

export interface AppErrorObject {
  type: ErrorTypes;
  /** 0: there was no answer. */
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
