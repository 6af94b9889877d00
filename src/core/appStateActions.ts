import { createAction } from '@reduxjs/toolkit';

/** The app comes to the front, goes to the back, or is between the two. Workflows take them; no slice does. */
export const appStateActions = {
  active: createAction('APP_STATE.FOREGROUND'),
  background: createAction('APP_STATE.BACKGROUND'),
  inactive: createAction('APP_STATE.INACTIVE'),
};
