import type { Dispatch } from '@reduxjs/toolkit';
import { appStateActions } from '@/core/appStateActions';
import { type AppState, appState } from '@/platform/appState';
import { BackgroundTimerService } from '@/platform/backgroundTimer';

/** Turns what the phone reports into actions, each change once. */
export function reportAppState(dispatch: Dispatch) {
  let reported: AppState | undefined;
  const report = (state: AppState) => {
    if (state === reported) return;
    reported = state;
    // Timers that have run out while the app slept fire first. Then the workflows hear that the app is back, and set
    // the clocks right.
    if (state === 'active') BackgroundTimerService.fireDueTimers();
    dispatch(appStateActions[state]());
  };
  appState.onChange(report);
  setTimeout(() => report(appState.current()), 0);
}
