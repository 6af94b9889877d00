import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { ARRIVAL } from './arrival';
import { focusSelected } from './focusSelected';

/**
 * For the first field of a screen, which is opened to type in it. `isSelected`: what is typed replaces the field's text.
 * On phones the field itself needs `selectOnPress` for that.
 */
export function useFocusOnArrival(isSelected = false) {
  const field = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(
      () => (isSelected ? focusSelected(field.current) : field.current?.focus()),
      ARRIVAL,
    );
    return () => clearTimeout(timer);
  }, [isSelected]);
  return field;
}
