import { COUNT_IN } from '@/constants/run';
import { actions } from '@/core/actions';
import { dispatch, dispatchService } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { BackgroundTimerService } from '@/platform/backgroundTimer';

/** Pauses the run or the workout that is under way, and its tracking. */
export function pauseRun() {
  pause();
  // A run that is still being counted in starts all the same, and is paused then.
  BackgroundTimerService.registerTimer(COUNT_IN, pause);
}

function pause() {
  // An interrupted run that nobody has taken up again stands still. The time since then must not count.
  const state = dispatchService.getStore()?.getState();
  if (!state || !selectors.run.getSuspendInterruptions(state)) return;
  // In a pocket, the workout's clock doesn't tick. This brings it up to date before it stops.
  dispatch(actions.workouts.handleBackgroundState(new Date().toISOString()));
  dispatch(actions.workouts.setPaused(true));
  dispatch(actions.freeRun.setPaused(true));
}
