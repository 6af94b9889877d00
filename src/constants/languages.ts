import type { LanguageWithTexts } from '@/locales';
import { UnitSystems } from './units';

/** If one is refused here, it has no line in `src/locales/index.ts` yet. */
export const TarvoLanguages = {
  EN: 'en',
  FR: 'fr',
  IT: 'it',
  ES: 'es',
  DE: 'de',
} as const satisfies Record<string, LanguageWithTexts>;
export type TarvoLanguages = (typeof TarvoLanguages)[keyof typeof TarvoLanguages];

interface Language {
  /** The language's own name. */
  title: string;
  id: TarvoLanguages;
  /** The name of the flag in the picture catalogue. */
  Flag: string;
  /** Choosing the language also chooses these units. */
  units: UnitSystems;
}

export const languages = {
  en: { title: 'English', id: 'en', Flag: 'flagUnitedStates', units: UnitSystems.IMPERIAL },
  fr: { title: 'Français', id: 'fr', Flag: 'flagFrance', units: UnitSystems.METRIC },
  es: { title: 'Español', id: 'es', Flag: 'flagSpain', units: UnitSystems.METRIC },
  it: { title: 'Italiano', id: 'it', Flag: 'flagItaly', units: UnitSystems.METRIC },
  de: { title: 'Deutsch', id: 'de', Flag: 'flagGermany', units: UnitSystems.METRIC },
} as const satisfies Record<TarvoLanguages, Language>;
