import {
  combineReducers,
  configureStore,
  createAction,
  type Store,
  type UnknownAction,
} from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { crashReportEnhancer } from '@/analytics/crashReportEnhancer';
import { actions } from '@/core/actions';
import type { Plain } from '@/core/persistence/changes';
import { mergeStored } from '@/core/persistence/mergeStored';
import { createPersistence } from '@/core/persistence/persistence';
import { persistConfigs, type RootState, reducers } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { reportAppState } from './appStateActions';
import { rootSaga } from './rootSaga';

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

/**
 * Builds the one store and starts restoring it. The workflows wait for `app.rehydrate`, so until `whenRestored`
 * resolves, actions change state and start nothing.
 */
export function configStore() {
  const sagaMiddleware = createSagaMiddleware();
  const store = configureStore({
    reducer: rootReducer,
    // Payloads carry functions and whole actions, and both checks walk every point of a run at each action.
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(sagaMiddleware),
    enhancers: (defaults) => defaults().concat(crashReportEnhancer),
    devTools: false,
  });
  reportAppState(store.dispatch);
  sagaMiddleware.run(rootSaga);

  const persistence = createPersistence(persistConfigs);
  const whenRestored = persistence.restore(store.getState()).then((stored) => {
    store.dispatch(restored(stored));
    persistence.follow(store);
    followSignOut(store, persistence.forgetPast);
    store.dispatch(actions.app.rehydrate());
  });
  return { store, whenRestored, whenStored: persistence.settled };
}

function followSignOut(store: Store<RootState>, onSignOut: () => void) {
  const getToken = () => selectors.session.getSessionToken(store.getState());
  let lastToken = getToken();
  store.subscribe(() => {
    const token = getToken();
    if (lastToken && !token) onSignOut();
    lastToken = token;
  });
}
