import {
  combineReducers,
  configureStore,
  createAction,
  isAnyOf,
  type Middleware,
  type UnknownAction,
} from '@reduxjs/toolkit';
import createSagaMiddleware, { stdChannel } from 'redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { crashReportEnhancer } from '@/analytics/crashReportEnhancer';
import { config } from '@/config/config';
import { actions } from '@/core/actions';
import type { Plain } from '@/core/persistence/changes';
import { mergeStored } from '@/core/persistence/mergeStored';
import { createPersistence } from '@/core/persistence/persistence';
import { persistConfigs, type RootState, reducers } from '@/core/rootState';
import type { WorkflowContext } from '@/core/workflows/whenConfirmed';
import { t } from '@/locales';
import { speakFirstLanguage } from './lifecycle/speakFirstLanguage';
import { reportAppState } from './reportAppState';
import { rootSaga } from './rootSaga';

/** Each second of a run has both. Asking every workflow whether it waits for them would cost more than all the rest. */
const passesWorkflowsBy = isAnyOf(
  actions.location.updateTrackableRunLocation,
  actions.freeRun.incrementTimer,
);

const restored = createAction<Record<string, Plain>>('RESTORED');

const combinedReducer = combineReducers(reducers);

/** What was stored is laid over the state as it is by then: an early action has changed no more than it meant to. */
function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (!state || !restored.match(action)) return combinedReducer(state, action);
  const merged = Object.entries(state).map(([key, slice]) => [
    key,
    mergeStored(slice, action.payload[key] ?? {}),
  ]);
  return Object.fromEntries(merged) as RootState;
}

/** A run under way, its results, and what waits to be sent. */
const keptLongest = ['location', 'freeRun', 'workouts', 'run', 'network'];

/**
 * Builds the one store and starts restoring it. The workflows wait for `app.rehydrate`, so until `whenRestored`
 * resolves, actions change state and start nothing.
 */
export function configStore() {
  const persistence = createPersistence(persistConfigs, {
    keptLongest,
    version: config.BUNDLE_VERSION,
    report: Analytics.maybeReportException,
    onNothingStored: () =>
      store.dispatch(
        actions.ui.addAlert({ title: t('exceptions:notStored'), body: t('exceptions:freeSomeSpace') }),
      ),
  });
  const forgetting: Middleware = () => (next) => (action) => {
    const result = next(action);
    if (actions.session.forgetPerson.match(action)) persistence.forgetPast();
    return result;
  };
  const channel = stdChannel<UnknownAction>();
  const tellWorkflows = channel.put;
  channel.put = (action) => {
    if (!passesWorkflowsBy(action)) tellWorkflows(action);
  };
  const context: WorkflowContext = { whenConfirmed: persistence.confirmed };
  const sagaMiddleware = createSagaMiddleware({ channel, context });
  const store = configureStore({
    reducer: rootReducer,
    // Payloads carry functions and whole actions, and both checks walk every point of a run at each action.
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(sagaMiddleware, forgetting),
    enhancers: (defaults) => defaults().concat(crashReportEnhancer),
    devTools: false,
  });
  reportAppState(store.dispatch);
  sagaMiddleware.run(rootSaga);

  const whenRestored = persistence.restore(store.getState()).then(async (stored) => {
    store.dispatch(restored(stored));
    persistence.follow(store);
    await sagaMiddleware.run(speakFirstLanguage).toPromise().catch(Analytics.maybeReportException);
    store.dispatch(actions.app.rehydrate());
  });
  return { store, whenRestored, whenStored: persistence.settled, troubles: persistence.troubles };
}
