import type { StoreEnhancer } from '@reduxjs/toolkit';
import { actions } from '@/core/actions';
import { Analytics } from './Analytics';
import { enabledFeatures } from './enabledFeatures';

const { audioCoaching, freeRun, location, workouts } = actions;

/** They come each second of a run, and would soon leave no room for anything else in a report. */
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
 * Tells crash reports what the app did before. Only the names of the actions leave the phone: what they carry and
 * what the store holds are tokens, positions, health figures and answers.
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
