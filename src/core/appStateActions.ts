import { createAction } from '@reduxjs/toolkit';

/**
 * Dispatched when the app comes to the front, goes to the back, or is between the two. Only workflows react to them, no
 * slice does.
 */
export const appStateActions = {
  active: createAction('APP_STATE.FOREGROUND'),
  background: createAction('APP_STATE.BACKGROUND'),
  inactive: createAction('APP_STATE.INACTIVE'),
};
