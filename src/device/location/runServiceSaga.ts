import { call, type SagaGenerator, takeEvery } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { endingFailures } from '@/core/workflows/endingFailures';
import { t } from '@/locales';
import { runService } from '@/platform/runService';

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
  yield* call(runService.stop);
}
