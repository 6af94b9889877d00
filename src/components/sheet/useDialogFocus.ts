import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';
import type { UseDialogFocus } from './useDialogFocus.types';

/** Phones take the attention back by themselves when a dialog goes. */
export const useDialogFocus: UseDialogFocus = () => {
  const dialog = useRef<View>(null);
  useEffect(() => {
    if (dialog.current) AccessibilityInfo.sendAccessibilityEvent(dialog.current, 'focus');
  }, []);
  return dialog;
};
