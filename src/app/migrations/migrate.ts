import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { isNewerVersion } from '@/utils/versions';
import { migrations } from './migrations';

/**
 * Changes what an earlier version has stored to today's form. No workout can start until this has ended. If a step
 * fails, the others still run.
 */
export function* migrate(storedVersion: string | null): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.migration());
  try {
    for (const [version, step] of Object.entries(migrations)) {
      if (isNewerVersion(version, storedVersion ?? '')) yield* call(runStep, step);
    }
  } catch {
    // If it is unknown which version has stored the data, nothing can be converted.
  } finally {
    yield* put(actions.ui.setOnSync.migration(false));
  }
}

function* runStep(step: () => SagaGenerator<void>) {
  try {
    yield* call(step);
  } catch {
    // What couldn't be converted is treated as if it were missing.
  }
}
