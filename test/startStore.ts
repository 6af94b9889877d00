import { configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { dispatchService } from '@/core/dispatchService';
import { type RootState, reducers } from '@/core/rootState';
import { deepMerge } from '@/utils/deepMerge';

type DeepPartial<T> = T extends object ? { [K in keyof T]?: DeepPartial<T[K]> } : T;

interface ActionCreator {
  match: (action: UnknownAction) => boolean;
}

/** The real store with only some of its workflows. `left` is what an earlier start of the app has stored. */
export function startStore(workflow: () => Generator, left: DeepPartial<RootState> = {}) {
  const sagas = createSagaMiddleware();
  const dispatched: UnknownAction[] = [];
  const record: Middleware = () => (next) => (action) => {
    dispatched.push(action as UnknownAction);
    return next(action);
  };
  const initialState = configureStore({ reducer: reducers }).getState();
  const store = configureStore({
    reducer: reducers,
    preloadedState: deepMerge(structuredClone(initialState), left),
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(sagas, record),
  });
  dispatchService.register(store);
  const task = sagas.run(workflow);
  return {
    ...store,
    dispatched,
    dispatchedOf: (creator: ActionCreator) => dispatched.filter((action) => creator.match(action)),
    /** Ends the workflows, as if the app had been killed. */
    kill: () => task.cancel(),
  };
}
