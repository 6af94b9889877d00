import type { RefObject } from 'react';
import type { View } from 'react-native';

/**
 * Moves the focus of a screen reader, and of the keyboard in a browser, into a dialog. When the dialog closes, the
 * focus goes back to where it was. For components that are mounted only while the dialog is open. The ref belongs on
 * the view around the dialog's content. `onEscape` is called when somebody presses Escape in a browser.
 */
export type UseDialogFocus = (onEscape?: () => void) => RefObject<View | null>;
