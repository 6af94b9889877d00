import { call, race, type SagaGenerator, take } from 'typed-redux-saga';
import { actions } from '@/core/actions';

/** Wraps a worker, so that it ends when somebody signs out. Otherwise a late reply could reach the next person. */
export const untilSignedOut = <Action>(worker: (action: Action) => SagaGenerator<void>) =>
  function* (action: Action) {
    yield* race([call(worker, action), take(actions.session.resetSession)]);
  };
