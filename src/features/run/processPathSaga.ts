import { call, delay, put, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import type { ProcessedRun } from '@/records/run';
import { colorPath } from '@/utils/run/colorPath';

/** Makes a finished or past run ready for its map. No second run ends the work on the first. */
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
      // The screen comes first, and stays at hand between the sections.
      yield* delay(0);
      processedPoints.push(colorPath(path));
    }
    done.processedPoints = processedPoints;
  } finally {
    // Without its path, the run is still there to be saved.
    yield* put(actions.run.updateProcessedRun(id, done));
  }
}
