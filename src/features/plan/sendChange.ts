import { call, put, type SagaGenerator } from 'typed-redux-saga';
import type { ApiReply } from '@/api/apiClient';
import { mayPassLater } from '@/api/mayPassLater';
import { actions } from '@/core/actions';
import type { HeldPlan } from '@/core/slices/workoutsPlanSlice';
import type { ApiResponseBody } from '@/records/api';
import { handleApiError } from '@/utils/handleApiError';

const { markOutdated } = actions.workoutsPlan;

/**
 * Asks the server to change these plans. They count as out of date until they have come again: the answer can get lost,
 * or the app be killed, and then nobody knows whether the server has changed them.
 */
export function* sendChange<Body extends ApiResponseBody>(
  plans: HeldPlan[],
  send: () => Promise<ApiReply<Body>>,
  /** The key among the "exceptions" texts. */
  failure: string,
): SagaGenerator<Body> {
  for (const plan of plans) yield* put(markOutdated(plan));
  try {
    const { data } = yield* call(send);
    handleApiError(data, failure);
    return data;
  } catch (error) {
    // If the server has refused the change, the plans are as they were. After any other failure they count as out of
    // date once more, because a refresh in the meantime may have brought them as they were before the change.
    for (const plan of plans) yield* put(markOutdated(plan, mayPassLater(error)));
    throw error;
  }
}
