import { type Action, isAnyOf } from '@reduxjs/toolkit';
import { call, fork, race, type SagaGenerator, take, takeEvery } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { backgroundDelay } from '@/core/workflows/backgroundDelay';
import { endingFailures } from '@/core/workflows/endingFailures';
import { t } from '@/locales';
import { appState } from '@/platform/appState';
import { runService } from '@/platform/runService';
import { longestPause } from './trackingLifecycleSaga';

/**
 * Milliseconds for which the service stays on after a workout that ends in a pocket. Otherwise the coach would break
 * off in the closing words.
 */
const lastWords = 30_000;

const { prepareForARun } = actions.run;
const { stopTracking } = actions.location;

/**
 * Keeps the app's clocks going in a locked pocket, on a treadmill too. Android allows it only while the app is in
 * front: so it begins with the press on Start, before the count-in.
 */
export function* runServiceSaga() {
  yield* takeEvery(prepareForARun, endingFailures(start));
  yield* takeEvery(stopTracking, endingFailures(stop));
  yield* fork(followPauses);
}

function* start(): SagaGenerator<void> {
  const notice = { title: t('notifications:run_in_progress'), body: t('notifications:run_keeps_time') };
  yield* call(runService.start, notice);
}

function* stop(): SagaGenerator<void> {
  if (appState.current() !== 'active') {
    const { nextRun } = yield* race({
      silence: call(backgroundDelay, lastWords),
      nextRun: take(prepareForARun),
    });
    if (nextRun) return;
  }
  yield* call(runService.stop);
}

/**
 * After half an hour, a pause counts as forgotten, and the phone may sleep. If the runner goes on after all, it is kept
 * awake again.
 */
function* followPauses(): SagaGenerator<void> {
  while (true) {
    yield* take(isPause);
    const { isOver } = yield* race({
      isForgotten: call(backgroundDelay, longestPause),
      isOver: take(isEndOfPause),
    });
    if (isOver) continue;
    yield* call(endingFailures(sleep));
    if (isReturn(yield* take(isEndOfPause))) yield* call(endingFailures(start));
  }
}

function* sleep(): SagaGenerator<void> {
  yield* call(runService.stop);
}

/** A workout also pauses between two sections, where it waits for a press on Start. */
const isPause = (action: Action) =>
  (setsPaused(action) && action.payload) || (actions.workouts.setStarted.match(action) && !action.payload);
const isReturn = (action: Action) =>
  (setsPaused(action) && !action.payload) || actions.workouts.startWorkout.match(action);
const isEndOfPause = (action: Action) =>
  isReturn(action) || prepareForARun.match(action) || stopTracking.match(action);

const setsPaused = isAnyOf(actions.workouts.setPaused, actions.freeRun.setPaused);
