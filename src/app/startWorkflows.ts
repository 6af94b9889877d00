import { call, spawn } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';

export type Workflow = () => Generator;

/**
 * Starts the workflows one after the other: the next one starts when the last one waits for its first action. If one
 * fails, the others go on.
 */
export function* startWorkflows(workflows: readonly Workflow[]) {
  for (const workflow of workflows) yield* spawn(runReported, workflow);
}

function* runReported(workflow: Workflow) {
  try {
    yield* call(workflow);
  } catch (error) {
    Analytics.maybeReportException(error);
  }
}
