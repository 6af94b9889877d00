import { type DependencyList, useState } from 'react';
import { appState } from '@/platform/appState';
import { useAppStateChange } from './useAppStateChange';

/** Whether the app is in the foreground with nothing over it: false under a panel of the system, too. */
export function useForegroundFromBackground(dependencies: DependencyList = []) {
  const [isActive, setActive] = useState(() => appState.current() === 'active');
  useAppStateChange((state) => setActive(state === 'active'), dependencies);
  return isActive;
}
