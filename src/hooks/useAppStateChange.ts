import { type DependencyList, useEffect, useRef } from 'react';
import { type AppState, appState } from '@/platform/appState';

/**
 * Calls the listener at each change of the app's state, with the new state and the one before. At the first change, the
 * one before is `first`. The listener stays that of the first drawing until an element of `dependencies` changes.
 */
export function useAppStateChange(
  listener: (state: AppState, previous: AppState | undefined) => void,
  dependencies: DependencyList = [],
  first?: AppState,
) {
  const latest = useRef(first);
  const listen = () =>
    appState.onChange((state) => {
      const previous = latest.current;
      latest.current = state;
      listener(state, previous);
    });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's list says when to renew the listener.
  useEffect(listen, dependencies);
}
