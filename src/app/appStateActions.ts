import { createAction, type Dispatch } from '@reduxjs/toolkit';
import { type AppState, appState } from '@/platform/appState';

/** The app comes to the front, goes to the back, or is between the two. Workflows take them; no slice does. */
export const appStateActions = {
  active: createAction('APP_STATE.FOREGROUND'),
  background: createAction('APP_STATE.BACKGROUND'),
  inactive: createAction('APP_STATE.INACTIVE'),
};

/** Turns what the phone reports into actions, each change once. */
export function reportAppState(dispatch: Dispatch) {
  let reported: AppState | undefined;
  const report = (state: AppState) => {
    if (state === reported) return;
    reported = state;
    dispatch(appStateActions[state]());
  };
  appState.onChange(report);
  setTimeout(() => report(appState.current()), 0);
}
