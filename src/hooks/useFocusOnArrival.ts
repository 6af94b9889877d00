import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { ARRIVAL } from './arrival';

/** For the first field of a screen, which is opened to type in it. */
export function useFocusOnArrival() {
  const field = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), ARRIVAL);
    return () => clearTimeout(timer);
  }, []);
  return field;
}
