import type { ApiResponseBody } from '@/records/api';
import { handleSilentApiError } from '@/utils/handleApiError';
import { createRequestError } from './createRequestError';
import type { ApiReply } from './exchange';

/** The reply of a query. A refusal can come with a success status, and so can nothing at all. */
export async function answered<Reply extends ApiReply<ApiResponseBody>>(sending: Promise<Reply>) {
  const reply = await sending;
  if (handleSilentApiError(reply.data)) throw createRequestError('The server has answered with a refusal');
  return reply;
}
