import type { RefObject } from 'react';
import { Platform, type TextInput, type TextInputProps } from 'react-native';

const isWeb = Platform.OS === 'web';

/** Focuses a field and, in a browser, selects its text at once: what is typed next replaces it. */
export function focusSelected(field: TextInput | null) {
  field?.focus();
  const element: unknown = field;
  if (isWeb && element instanceof HTMLInputElement) element.select();
}

/** For a field with a text that nobody has typed. Each press selects it, so that what is typed next replaces it. */
export const selectOnPress = (
  field: RefObject<TextInput | null>,
  text: string,
): Pick<TextInputProps, 'selectTextOnFocus' | 'onPress'> =>
  isWeb ? inBrowser : { selectTextOnFocus: true, onPress: () => field.current?.setSelection(0, text.length) };

/**
 * With `selectTextOnFocus`, browsers would select a moment after the focus, and lose a digit that was typed in between.
 * And they end a selection when the mouse button is let go on it.
 */
const inBrowser: object = {
  onMouseUp: (event: { preventDefault: () => void; currentTarget: HTMLInputElement }) => {
    event.preventDefault();
    event.currentTarget.select();
  },
};
