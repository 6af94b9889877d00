import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import type { UseDialogFocus } from './useDialogFocus.types';

/** The dialog that was opened last is on top, and keeps the focus. */
const openDialogs: HTMLElement[] = [];

/** A sheet can still be open on a tab that the person has left. */
const isShown = (dialog: HTMLElement) =>
  dialog.getClientRects().length > 0 && getComputedStyle(dialog).visibility === 'visible';

export const useDialogFocus: UseDialogFocus = (onEscape) => {
  const dialog = useRef<View>(null);
  const leave = useLatestCallback(() => onEscape?.());
  useEffect(() => {
    const element = dialog.current;
    if (!(element instanceof HTMLElement)) return;
    const before = document.activeElement;

    const isOnTop = () => openDialogs.findLast(isShown) === element;
    const keepFocus = ({ target }: FocusEvent) => {
      if (isOnTop() && target instanceof Node && !element.contains(target)) element.focus();
    };
    // Listens on the whole page. If a button is disabled by its own press, nothing has the focus any more, and the
    // dialog wouldn't hear the key.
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
