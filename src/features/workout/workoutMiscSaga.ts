import { call, fork, put, type SagaGenerator, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import { followReports } from '@/core/workflows/followReports';
import { NotificationsService } from '@/device/notifications/NotificationsService';
import { battery } from '@/platform/battery';
import { handleWorkoutCleanUp } from './handleWorkoutCleanUp';

export function* workoutMiscSaga() {
  yield* takeLeading(actions.workouts.resumeUnfinished, handleWorkoutCleanUp);
  yield* takeLatest(actions.workouts.clearBackgroundState, endingFailures(handleClearBackgroundState));
  yield* fork(watchPowerState);
}

function* handleClearBackgroundState(): SagaGenerator<void> {
  const snapshot = yield* select(selectors.workouts.getBackgroundState);
  if (!snapshot) return;
  NotificationsService.cancelNotifications(snapshot.notifications);
  yield* put(actions.workouts.setBackgroundState(undefined));
}

/** A phone that saves its battery puts the app to sleep in the middle of a run. */
const watchPowerState = followReports(
  (report: (change: undefined) => void) => {
    report(undefined);
    return battery.onLowPowerModeChange(() => report(undefined));
  },
  function* (): SagaGenerator<void> {
    yield* put(actions.workouts.setIsLowPowerMode(yield* call(battery.isLowPowerMode)));
  },
);
