import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import type { UseDialogFocus } from './useDialogFocus.types';

/** The last one opened is on top and keeps the focus. */
const openDialogs: HTMLElement[] = [];

export const useDialogFocus: UseDialogFocus = (onEscape) => {
  const dialog = useRef<View>(null);
  const leave = useLatestCallback(() => onEscape?.());
  useEffect(() => {
    const element = dialog.current;
    if (!(element instanceof HTMLElement)) return;
    const before = document.activeElement;

    const isOnTop = () => openDialogs.at(-1) === element;
    const keepFocus = ({ target }: FocusEvent) => {
      if (isOnTop() && target instanceof Node && !element.contains(target)) element.focus();
    };
    // The key is heard everywhere: a button that was disabled by its own press has lost the focus to nobody.
    const handleKey = ({ key }: KeyboardEvent) => {
      if (key === 'Escape' && isOnTop()) leave();
    };

    element.tabIndex = -1;
    element.style.outline = 'none';
    openDialogs.push(element);
    element.focus({ preventScroll: true });
    document.addEventListener('focusin', keepFocus);
    document.addEventListener('keydown', handleKey);
    return () => {
      document.removeEventListener('focusin', keepFocus);
      document.removeEventListener('keydown', handleKey);
      openDialogs.splice(openDialogs.indexOf(element), 1);
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [leave]);
  return dialog;
};
