import { call, put, type SagaGenerator } from 'typed-redux-saga';
import type { ApiReply } from '@/api/apiClient';
import { mayPassLater } from '@/api/mayPassLater';
import { actions } from '@/core/actions';
import type { HeldPlan } from '@/core/slices/workoutsPlanSlice';
import type { ApiResponseBody } from '@/records/api';
import { handleApiError } from '@/utils/handleApiError';

const { markOutdated } = actions.workoutsPlan;

/**
 * Asks the server to change these plans. An answer can get lost, and the app be killed, so until the plans have come
 * nobody knows whether it has.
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
    // One that is refused has changed nothing. After any other, a refresh can have brought the plans as they were before.
    for (const plan of plans) yield* put(markOutdated(plan, mayPassLater(error)));
    throw error;
  }
}
