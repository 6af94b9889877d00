import { fork, put, spawn, take } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { appStateActions } from './appStateActions';

type Workflow = () => Generator;

/** Each runs for the life of the app. One that breaks takes none of the others with it. */
const workflows: Workflow[] = [];

export function* rootSaga() {
  yield* take(actions.app.rehydrate);
  // Not waited for: what is dispatched meanwhile is delivered once all workflows are waiting for it.
  yield* fork(reportForeground);
  for (const workflow of workflows) yield* spawn(workflow);
}

/** The phone's own report came before anybody could hear it. */
function* reportForeground() {
  yield* put(appStateActions.active());
}
