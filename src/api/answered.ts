import type { ApiResponseBody } from '@/records/api';
import { handleSilentApiError } from '@/utils/handleApiError';
import { createRequestError } from './createRequestError';
import type { ApiReply } from './exchange';

/**
 * Waits for the answer to a query. Throws if the server has refused it or sent nothing: both can come with a success
 * status.
 */
export async function answered<Reply extends ApiReply<ApiResponseBody>>(sending: Promise<Reply>) {
  const reply = await sending;
  if (handleSilentApiError(reply.data)) throw createRequestError('The server has answered with a refusal');
  return reply;
}
