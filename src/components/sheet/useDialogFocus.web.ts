import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { UseDialogFocus } from './useDialogFocus.types';

/** The last one opened is on top and keeps the focus. */
const openDialogs: HTMLElement[] = [];

export const useDialogFocus: UseDialogFocus = () => {
  const dialog = useRef<View>(null);
  useEffect(() => {
    const element = dialog.current;
    if (!(element instanceof HTMLElement)) return;
    const before = document.activeElement;

    const keepFocus = ({ target }: FocusEvent) => {
      const isOnTop = openDialogs.at(-1) === element;
      if (isOnTop && target instanceof Node && !element.contains(target)) element.focus();
    };

    element.tabIndex = -1;
    element.style.outline = 'none';
    openDialogs.push(element);
    element.focus({ preventScroll: true });
    document.addEventListener('focusin', keepFocus);
    return () => {
      document.removeEventListener('focusin', keepFocus);
      openDialogs.splice(openDialogs.indexOf(element), 1);
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, []);
  return dialog;
};
