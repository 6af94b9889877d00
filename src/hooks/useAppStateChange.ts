import { type DependencyList, useEffect, useRef } from 'react';
import { type AppState, appState } from '@/platform/appState';

/**
 * Calls the listener on each change, with the state seen before; before the first change that is the given one.
 * The listener is renewed when an element of the list changes, and is otherwise the one given then.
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
