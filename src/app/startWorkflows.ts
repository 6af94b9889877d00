import { call, spawn } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';

export type Workflow = () => Generator;

/** Brings each to its first wait before the next one starts. One that breaks takes none of the others with it. */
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
