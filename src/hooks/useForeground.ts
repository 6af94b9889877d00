import { type DependencyList, useState } from 'react';
import { appState } from '@/platform/appState';
import { useAppStateChange } from './useAppStateChange';

/** Whether the app is in the foreground. A panel of the system over it changes nothing. */
export function useForeground(dependencies: DependencyList = []) {
  const [isForeground, setForeground] = useState(() => appState.current() === 'active');
  useAppStateChange((state, previous) => {
    if (state === 'background') setForeground(false);
    // When it returns, the app is "inactive" for a moment, but can already be seen.
    else if (state === 'active' || previous === 'background') setForeground(true);
  }, dependencies);
  return isForeground;
}
