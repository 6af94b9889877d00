import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * A function that stays the same from drawing to drawing and does what the latest drawing says. For handlers and
 * effects; while a component is being drawn it still does what the one before said.
 */
export function useLatestCallback<Args extends unknown[], Result>(
  callback: (...args: Args) => Result,
): (...args: Args) => Result {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args) => latest.current(...args), []);
}
