import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** Milliseconds: a phone shows its keyboard only for a screen that stands still, and a browser takes no focus before. */
const ARRIVAL = 300;

/** For the first field of a screen, which is opened to type in it. */
export function useFocusOnArrival() {
  const field = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), ARRIVAL);
    return () => clearTimeout(timer);
  }, []);
  return field;
}
