import type { RefObject } from 'react';
import type { View } from 'react-native';

/**
 * Moves the attention of people who don't see the screen into a dialog while it is shown, and back to where it
 * was. Used by what is mounted only while the dialog is open; the ref belongs on the view around its content.
 * In a browser the Escape key asks to leave it.
 */
export type UseDialogFocus = (onEscape?: () => void) => RefObject<View | null>;
