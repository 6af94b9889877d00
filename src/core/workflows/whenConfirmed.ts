import { call, getContext, type SagaGenerator } from 'typed-redux-saga';

/** What the store passes to its workflows. */
export interface WorkflowContext {
  whenConfirmed: () => Promise<boolean>;
}

/** Waits until the present state is stored on the phone. Returns false if storage can't keep a run. */
export function* whenConfirmed(): SagaGenerator<boolean> {
  return yield* call(yield* getContext<WorkflowContext['whenConfirmed']>('whenConfirmed'));
}
