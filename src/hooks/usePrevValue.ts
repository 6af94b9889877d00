import { type DependencyList, useEffect, useMemo, useRef } from 'react';

/** The latest value that was not empty: a title stays readable while its place fades out. */
export function usePrevValue<Value>(compute: () => Value, dependencies: DependencyList): Value | undefined {
  const latest = useRef<Value>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's list says when to compute again.
  const value = useMemo(() => compute() || latest.current, dependencies);
  useEffect(() => {
    latest.current = value;
  });
  return value;
}
