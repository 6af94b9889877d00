import { useEffect, useRef } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

/** A value that moves to 1 while something holds and back to 0 when it no longer does. */
export function useSwitch(holds: boolean, initially = holds) {
  const value = useSharedValue(initially ? 1 : 0);
  const target = useRef(initially);
  useEffect(() => {
    if (target.current === holds) return;
    target.current = holds;
    value.value = withTiming(holds ? 1 : 0);
  }, [holds, value]);
  return value;
}
