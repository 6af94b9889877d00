import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * When somebody comes back to a screen, the control that has led away from it gets the focus again. So they can go on
 * from there with the keyboard.
 */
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
