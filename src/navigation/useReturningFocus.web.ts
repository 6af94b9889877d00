import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** Who comes back to a screen with the keyboard goes on at the control that led away from it. */
export function useReturningFocus() {
  const isInFront = useIsFocused();
  const lastControl = useRef<Element>(null);
  useEffect(() => {
    if (!isInFront) return;
    const isFree = document.activeElement === document.body;
    if (isFree && lastControl.current instanceof HTMLElement)
      lastControl.current.focus({ preventScroll: true });
    return () => {
      lastControl.current = document.activeElement;
    };
  }, [isInFront]);
}
