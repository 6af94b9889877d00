import type { ApiResponseBody } from '@/records/api';
import { handleApiError } from '@/utils/handleApiError';
import type { ApiReply } from './exchange';

/**
 * Waits for a call that changes something on the server, and throws if the server has refused the change. Some refusals
 * come with a success status, and only the body says so.
 */
export async function accepted<Reply extends ApiReply<ApiResponseBody | undefined>>(sending: Promise<Reply>) {
  const reply = await sending;
  handleApiError(reply.data, undefined, true, false);
  return reply;
}
