import { type DependencyList, useEffect, useState } from 'react';
import { appState } from '@/platform/appState';

/**
 * Whether the app has lost the focus. On Android it does so even while it is active, when the notification shade lies
 * over it. Always false on iOS.
 */
export function useBlured(dependencies: DependencyList = []) {
  const [isBlured, setBlured] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's list says when to renew the listener.
  useEffect(() => appState.onWindowFocus((hasFocus) => setBlured(!hasFocus)), dependencies);
  return isBlured;
}
