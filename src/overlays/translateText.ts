import { locale, type TextValues, t } from '@/locales';

/** Translates a key with its namespace. Any other text is already translated, and stays as it is. */
export const translateText = (text: string, values?: TextValues) =>
  text.includes(':') && locale.exists(text) ? t.dynamic(text, values) : text;
