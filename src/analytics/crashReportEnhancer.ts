import type { StoreEnhancer } from '@reduxjs/toolkit';
import { actions } from '@/core/actions';
import { Analytics } from './Analytics';
import { enabledFeatures } from './enabledFeatures';

const { audioCoaching, freeRun, location, workouts } = actions;

/** These actions come every second of a run, and would leave no room for others in a crash report. */
const frequentActions = new Set<string>(
  [
    workouts.incrementTimer,
    workouts.setTimerValue,
    freeRun.incrementTimer,
    freeRun.setTime,
    location.updateTrackable,
    location.updateTrackableRun,
    location.updateTrackableRunLocation,
    location.updateActivePace,
    audioCoaching.onTick,
    audioCoaching.onHandleRules,
  ].map(({ type }) => type),
);

/**
 * Tells crash reports what the app did before. Only the names of the actions leave the phone: their content could be a
 * token, a position, a health figure or an answer.
 */
export const crashReportEnhancer: StoreEnhancer = (createStore) =>
  enabledFeatures.sentry
    ? (reducer, preloadedState) => {
        const store = createStore(reducer, preloadedState);
        const dispatch: typeof store.dispatch = (action) => {
          if (!frequentActions.has(action.type)) Analytics.maybeLeaveBreadcrumb(action.type, 'action');
          return store.dispatch(action);
        };
        return { ...store, dispatch };
      }
    : createStore;
