import type { ApiResponseBody } from '@/records/api';
import { handleApiError } from '@/utils/handleApiError';
import type { ApiReply } from './exchange';

/** The reply of a call that changes something. Some refusals come with a success status, and the body alone tells. */
export async function accepted<Reply extends ApiReply<ApiResponseBody | undefined>>(sending: Promise<Reply>) {
  const reply = await sending;
  handleApiError(reply.data, undefined, true, false);
  return reply;
}
