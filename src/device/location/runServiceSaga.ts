import { call, race, type SagaGenerator, take, takeEvery } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { backgroundDelay } from '@/core/workflows/backgroundDelay';
import { endingFailures } from '@/core/workflows/endingFailures';
import { t } from '@/locales';
import { appState } from '@/platform/appState';
import { runService } from '@/platform/runService';

/** A workout that ends in a pocket still has its closing words to say, and without the service they break off. */
const lastWords = 30_000;

/**
 * Keeps the app's clocks going in a locked pocket, on a treadmill too. Android allows it only while the app is in
 * front: so it begins with the press on Start, before the count-in.
 */
export function* runServiceSaga() {
  yield* takeEvery(actions.run.prepareForARun, endingFailures(start));
  yield* takeEvery(actions.location.stopTracking, endingFailures(stop));
}

function* start(): SagaGenerator<void> {
  const notice = { title: t('notifications:run_in_progress'), body: t('notifications:run_keeps_time') };
  yield* call(runService.start, notice);
}

function* stop(): SagaGenerator<void> {
  if (appState.current() !== 'active') {
    const { nextRun } = yield* race({
      silence: call(backgroundDelay, lastWords),
      nextRun: take(actions.run.prepareForARun),
    });
    if (nextRun) return;
  }
  yield* call(runService.stop);
}
