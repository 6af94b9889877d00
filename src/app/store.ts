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
import { storageNotice } from '@/constants/alerts';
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

/**
 * Both actions come each second of a run. The workflows don't hear of them: asking every workflow whether it waits for
 * them would cost more than everything else that happens in that second.
 */
const passesWorkflowsBy = isAnyOf(
  actions.location.updateTrackableRunLocation,
  actions.freeRun.incrementTimer,
);

const restored = createAction<Record<string, Plain>>('RESTORED');

const combinedReducer = combineReducers(reducers);

/**
 * Puts the stored values into the state. Actions may have changed the state before that: their changes stay, unless
 * they concern a stored value.
 */
function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (!state || !restored.match(action)) return combinedReducer(state, action);
  const merged = Object.entries(state).map(([key, slice]) => [
    key,
    mergeStored(slice, action.payload[key] ?? {}),
  ]);
  return Object.fromEntries(merged) as RootState;
}

/**
 * The slices with a run that is under way, its results, and what waits to be sent. See `keptLongest` in
 * `createPersistence`.
 */
const keptLongest = ['location', 'freeRun', 'workouts', 'run', 'network'];

/**
 * Builds the store and starts to restore the stored state. The workflows wait for `app.rehydrate`. So before
 * `whenRestored` resolves, actions change the state, but start no work.
 */
export function configStore() {
  const persistence = createPersistence(persistConfigs, {
    keptLongest,
    version: config.BUNDLE_VERSION,
    report: Analytics.maybeReportException,
    onNothingStored: () =>
      store.dispatch(
        actions.ui.addAlert({
          id: storageNotice,
          title: t('exceptions:notStored'),
          body: t('exceptions:freeSomeSpace'),
        }),
      ),
    onStoredAgain: () => store.dispatch(actions.ui.removeAlert(storageNotice)),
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
    // Both checks are off. The first refuses functions, which some actions carry, and with each action both would look
    // through every point of a run.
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
