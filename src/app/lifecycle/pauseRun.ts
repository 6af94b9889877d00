import { COUNT_IN } from '@/constants/run';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { BackgroundTimerService } from '@/platform/backgroundTimer';

/** Pauses the run or the workout that is under way, and its tracking. */
export function pauseRun() {
  pause();
  // A run that is still being counted in starts all the same, and is paused then.
  BackgroundTimerService.registerTimer(COUNT_IN, pause);
}

function pause() {
  // In a pocket, the workout's clock doesn't tick. This brings it up to date before it stops.
  dispatch(actions.workouts.handleBackgroundState(new Date().toISOString()));
  dispatch(actions.workouts.setPaused(true));
  dispatch(actions.freeRun.setPaused(true));
}
