import { configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { dispatchService } from '@/core/dispatchService';
import { type RootState, reducers } from '@/core/rootState';
import { deepMerge } from '@/utils/deepMerge';

type DeepPartial<T> = T extends object ? { [K in keyof T]?: DeepPartial<T[K]> } : T;

interface ActionCreator {
  match: (action: UnknownAction) => boolean;
}

/** The real store with some of its workflows, on top of what an earlier start has left. */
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
    /** Ends the process. */
    kill: () => task.cancel(),
  };
}
