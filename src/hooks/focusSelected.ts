import { Platform, type TextInput } from 'react-native';

const isWeb = Platform.OS === 'web';

/**
 * For a field's `selectTextOnFocus`. Browsers select a moment after the focus, and a digit that was typed in between is
 * lost. They use `focusSelected` instead.
 */
export const canSelectOnFocus = !isWeb;

/** Focuses a field and, in a browser, selects its text at once: what is typed next replaces it. */
export function focusSelected(field: TextInput | null) {
  field?.focus();
  const element: unknown = field;
  if (isWeb && element instanceof HTMLInputElement) element.select();
}
