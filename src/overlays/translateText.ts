import { locale, type TextValues, t } from '@/locales';

/** Callers of the overlays hand in keys with their namespace, or texts that are finished and stay as they are. */
export const translateText = (text: string, values?: TextValues) =>
  text.includes(':') && locale.exists(text) ? t.dynamic(text, values) : text;
