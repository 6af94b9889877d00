import type { Store, UnknownAction } from '@reduxjs/toolkit';

/**
 * The app's store, for code that is neither a screen nor a workflow. Until it is registered, `dispatch` does nothing.
 */
let store: Store | undefined;

export const dispatchService = {
  register<S extends Store>(newStore: S): S {
    store = newStore;
    return newStore;
  },
  getStore: () => store,
};

export const dispatch = <A extends UnknownAction>(action: A): A | undefined => store?.dispatch(action);
