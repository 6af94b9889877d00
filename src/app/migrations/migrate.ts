import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { isNewerVersion } from '@/utils/versions';
import { migrations } from './migrations';

/**
 * Brings what an earlier version has stored into today's form. Until it has ended, no workout can start. Never
 * fails: a step that does is left out, and the others follow.
 */
export function* migrate(storedVersion: string | null): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.migration());
  try {
    for (const [version, step] of Object.entries(migrations)) {
      if (isNewerVersion(version, storedVersion ?? '')) yield* call(runStep, step);
    }
  } catch {
    // Without a version to start from, nothing can be known of the stored form.
  } finally {
    yield* put(actions.ui.setOnSync.migration(false));
  }
}

function* runStep(step: () => SagaGenerator<void>) {
  try {
    yield* call(step);
  } catch {
    // What could not be converted is dealt with like anything else that is missing.
  }
}
