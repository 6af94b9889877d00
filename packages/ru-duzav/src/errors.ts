import { errorTexts } from './errorTexts';

declare global {
  /**
   * The code of the application's language, such as "de". It may change at any time: it is read whenever a text is
   * needed.
   */
  var localeId: string | undefined;
}

/** The text for an error in the application's language, else in English, else nothing. */
export function getLocalizedError(key: string): string | undefined {
  return textOf(globalThis.localeId, key) || textOf('en', key);
}

function textOf(language: string | undefined, key: string): string | undefined {
  const texts = entry(errorTexts, language)?.errors;
  return entry(texts, key);
}

function entry<Value>(table: Readonly<Record<string, Value>> | undefined, key: string | undefined) {
  return table && key !== undefined && Object.hasOwn(table, key) ? table[key] : undefined;
}
