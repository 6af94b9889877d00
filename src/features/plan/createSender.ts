import type { PayloadActionCreator } from '@reduxjs/toolkit';
import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { mayPassLater } from '@/api/mayPassLater';
import { nameRefusal } from '@/api/nameRefusal';
import { takeUntilDone } from '@/api/offlineQueue';
import { actions } from '@/core/actions';

/**
 * For what somebody waits for, but must not be lost either. It is sent at once, past the queue in which the points of
 * the run just saved can take minutes. Only if that fails, it joins the queue.
 */
export function createSender<Payload>(
  send: (payload: Payload) => SagaGenerator<void>,
  queued: PayloadActionCreator<Payload>,
  /** Names the work among the "exceptions" texts. */
  key: string,
) {
  return {
    *sendNow(payload: Payload): SagaGenerator<void> {
      try {
        yield* call(send, payload);
      } catch (error) {
        yield* put(mayPassLater(error) ? queued(payload) : actions.ui.handleError(error, key));
      }
    },
    takeQueued: (getUuid: (payload: Payload) => string) =>
      takeUntilDone(
        queued,
        function* ({ payload }) {
          try {
            yield* call(send, payload);
          } catch (error) {
            throw nameRefusal(error, key);
          }
        },
        ({ payload }) => getUuid(payload),
      ),
  };
}
