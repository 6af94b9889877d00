import { type DependencyList, useState } from 'react';
import { appState } from '@/platform/appState';
import { useAppStateChange } from './useAppStateChange';

/** Calls back when the app returns from the background, but not when a panel of the system that lay over it closes. */
export function useAppFocus(callback: () => void, dependencies: DependencyList = []) {
  const [stateAtMount] = useState(appState.current);
  useAppStateChange(
    (state, previous) => {
      if (state === 'active' && previous !== 'inactive') callback();
    },
    dependencies,
    stateAtMount,
  );
}
