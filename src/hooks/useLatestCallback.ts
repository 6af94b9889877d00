import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * Returns a function that is the same at each drawing, and calls the newest `callback`. For handlers and effects. Don't
 * call it while the component is being drawn: it would still call the previous one.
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
