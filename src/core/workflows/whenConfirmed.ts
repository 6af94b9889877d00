import { call, getContext, type SagaGenerator } from 'typed-redux-saga';

/** What the store hands to its workflows. */
export interface WorkflowContext {
  whenConfirmed: () => Promise<boolean>;
}

/** Waits until the state as it is now is stored on the phone. False if storage can't keep all of it. */
export function* whenConfirmed(): SagaGenerator<boolean> {
  return yield* call(yield* getContext<WorkflowContext['whenConfirmed']>('whenConfirmed'));
}
