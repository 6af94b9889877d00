import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { CriticalHandledError } from '@/utils/CriticalHandledError';

/** Wraps a worker, so that it reports its failures instead of throwing them. */
export const endingFailures = <Input extends unknown[]>(worker: (...input: Input) => SagaGenerator<void>) =>
  function* (...input: Input): SagaGenerator<void> {
    try {
      yield* call(worker, ...input);
    } catch (error) {
      yield* put(actions.app.tryLogHandledCriticalError(new CriticalHandledError(error)));
    }
  };
