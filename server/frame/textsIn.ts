import type { TarvoLanguages } from '@/constants/languages';
import type { TextKey } from '@/locales';
import { de } from '@/locales/de';
import { en } from '@/locales/en';
import { es } from '@/locales/es';
import { fr } from '@/locales/fr';
import { it } from '@/locales/it';
import { createTranslator, type TranslationCatalogue } from '@/locales/translator';

const catalogues: Record<TarvoLanguages, TranslationCatalogue> = { de, en, es, fr, it };

/**
 * The app's own texts, for replies that the app shows as they are. A text in several steps becomes one text with
 * numbered lines.
 */
export function textsIn(language: TarvoLanguages) {
  const { lookUp } = createTranslator(catalogues[language], {});
  return (key: TextKey | `${'exerciseTitles' | 'exerciseDescriptions'}:${string}`) => {
    const text = lookUp(key);
    if (typeof text === 'string') return text;
    return Object.values(text)
      .map((step, index) => `${index + 1}. ${step}`)
      .join('\r\n');
  };
}
