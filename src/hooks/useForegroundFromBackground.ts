import { type DependencyList, useState } from 'react';
import { appState } from '@/platform/appState';
import { useAppStateChange } from './useAppStateChange';

/** Whether the app is in the foreground and nothing covers it. Under a panel of the system, this is false. */
export function useForegroundFromBackground(dependencies: DependencyList = []) {
  const [isActive, setActive] = useState(() => appState.current() === 'active');
  useAppStateChange((state) => setActive(state === 'active'), dependencies);
  return isActive;
}
