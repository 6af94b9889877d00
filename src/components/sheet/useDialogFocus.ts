import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Keyboard, type View } from 'react-native';
import type { UseDialogFocus } from './useDialogFocus.types';

/** When a dialog closes, the phone's screen reader goes back to where it was by itself. */
export const useDialogFocus: UseDialogFocus = () => {
  const dialog = useRef<View>(null);
  useEffect(() => {
    // It would lie over the dialog.
    Keyboard.dismiss();
    if (dialog.current) AccessibilityInfo.sendAccessibilityEvent(dialog.current, 'focus');
  }, []);
  return dialog;
};
