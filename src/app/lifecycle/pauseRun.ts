import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';

/** Pauses the run or the workout that is under way, and its tracking. */
export function pauseRun() {
  // In a pocket, the workout's clock doesn't tick. This brings it up to date before it stops.
  dispatch(actions.workouts.handleBackgroundState(new Date().toISOString()));
  dispatch(actions.workouts.setPaused(true));
  dispatch(actions.freeRun.setPaused(true));
}
