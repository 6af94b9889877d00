import type { Store } from '@reduxjs/toolkit';
import { actions } from '../src/core/actions';
import type { RootState } from '../src/core/rootState';
import { selectors } from '../src/core/selectors';
import { exerciseNeedsSprint } from '../src/utils/plan/exerciseNeedsSprint';
import { appState } from './phone/appState';
import { BackgroundTimerService, type TimerId } from './phone/backgroundTimer';

/** Milliseconds for which each exercise is introduced before it begins. */
const introduction = 2000;

/**
 * Does what the screen of a running workout does by itself: it ticks the clock while the app is open, ends the
 * introduction of an exercise, and has the runner's way measured during the exercise. Returns a function that closes
 * the screen.
 */
export function openWorkoutPlayer({ dispatch, getState, subscribe }: Store<RootState>) {
  let shown = read();
  let ticks: TimerId | undefined;
  let introducing: ReturnType<typeof setTimeout> | undefined;
  let isMeasured = false;
  let isDue = false;

  function read() {
    const state = getState();
    const { section, index } = selectors.workouts.getCurrentWorkoutStage(state);
    const isInFront = appState.current() !== 'background';
    return { ...selectors.workouts.getWorkoutStatus(state), place: `${section}-${index}`, isInFront };
  }

  function endIntroduction() {
    clearTimeout(introducing);
    introducing = undefined;
    if (read().transitioning) dispatch(actions.workouts.setTransitioning(false));
  }

  function draw() {
    isDue = false;
    const before = shown;
    shown = read();
    const { started, paused, transitioning, stopped, place, isInFront } = shown;
    if (started && (!before.started || place !== before.place)) {
      const exercise = selectors.workouts.getCurrentExercise(getState());
      isMeasured = exercise !== undefined && exerciseNeedsSprint(exercise);
      clearTimeout(introducing);
      introducing = setTimeout(endIntroduction, introduction);
    }
    if (!isInFront && introducing) endIntroduction();

    const isTicking = !stopped && isInFront;
    if (isTicking && ticks === undefined) {
      ticks = BackgroundTimerService.registerRepeatingTimer(1000, () =>
        dispatch(actions.workouts.incrementTimer()),
      );
    } else if (!isTicking && ticks !== undefined) {
      BackgroundTimerService.clearTimer(ticks);
      ticks = undefined;
    }

    const hasChanged =
      started !== before.started || paused !== before.paused || transitioning !== before.transitioning;
    if (!hasChanged || transitioning || !isMeasured) return;
    dispatch(stopped ? actions.location.pauseTracking() : actions.location.resumeTracking());
  }

  /**
   * Draws once everything that belongs to the present moment has happened. A real screen isn't drawn for each change
   * either.
   */
  function drawSoon() {
    if (isDue) return;
    isDue = true;
    queueMicrotask(draw);
  }

  const stops = [subscribe(drawSoon), appState.onChange(drawSoon)];
  return () => {
    for (const stop of stops) stop();
    clearTimeout(introducing);
    if (ticks !== undefined) BackgroundTimerService.clearTimer(ticks);
  };
}
