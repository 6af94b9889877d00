import { type DependencyList, useEffect, useState } from 'react';
import { appState } from '@/platform/appState';

/** Whether the app has lost the focus while it stays active. Always false on iOS, which has no such state. */
export function useBlured(dependencies: DependencyList = []) {
  const [isBlured, setBlured] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's list says when to renew the listener.
  useEffect(() => appState.onWindowFocus((hasFocus) => setBlured(!hasFocus)), dependencies);
  return isBlured;
}
