import { call, delay, put, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import type { ProcessedRun } from '@/records/run';
import { colorPath } from './colorPath';

/** Makes a finished or past run ready for its map. Several runs can be prepared at the same time. */
export function* processPathSaga() {
  yield* takeEvery(actions.run.processPath, endingFailures(handleProcessPath));
}

function* handleProcessPath({
  payload: { id = '' },
}: ReturnType<typeof actions.run.processPath>): SagaGenerator<void> {
  const run = yield* select(selectors.run.getProcessedRun(id));
  if (!run) return;
  if (!run.isProcessedPath) yield* call(processPath, run);
  yield* put(actions.run.processElevation());
}

function* processPath({ id, sections, points = [] }: ProcessedRun) {
  const done: Partial<ProcessedRun> = { isProcessedPath: true, processedSections: sections };
  try {
    const processedPoints = [];
    for (const path of points) {
      // Lets the screen be drawn first, and react to touches between the sections.
      yield* delay(0);
      processedPoints.push(colorPath(path));
    }
    done.processedPoints = processedPoints;
  } finally {
    // Even if the path can't be coloured, the run can be saved.
    yield* put(actions.run.updateProcessedRun(id, done));
  }
}
