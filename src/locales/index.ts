import { useSyncExternalStore } from 'react';
import { en } from './en';
import { createTranslator, type TextSteps, type TextValues, type TranslationCatalogue } from './translator';

export type { TextSteps, TextValues, TranslationCatalogue };

type English = typeof en;
export type TextNamespace = keyof English;
/** The keys of one namespace that hold a plain text. */
export type TextName<N extends TextNamespace> = {
  [K in keyof English[N]]: English[N][K] extends string ? K : never;
}[keyof English[N]] &
  string;
/** "namespace:key" of a text in the English catalogue. */
export type TextKey = { [N in TextNamespace]: `${N}:${TextName<N>}` }[TextNamespace];

/**
 * A lookup takes the keys of its own namespace as they are ("back"), and all others in full ("units:day"). The type
 * checker knows them all. A key that is built from data (an answer's name, an error's message) goes through `dynamic`,
 * which returns the key itself if the catalogue has no such text. `withSteps` does the same for the descriptions of
 * exercises and workouts, some of which are numbered steps.
 */
export interface TextLookup<N extends TextNamespace = 'common'> {
  (key: TextKey | TextName<N>, values?: TextValues): string;
  dynamic(key: string, values?: TextValues): string;
  withSteps(key: string, values?: TextValues): string | TextSteps;
}

/** One line for each language but English. */
const otherLanguages = {
  de: async () => (await import('./de')).de,
  es: async () => (await import('./es')).es,
  fr: async () => (await import('./fr')).fr,
  it: async () => (await import('./it')).it,
} satisfies Record<string, () => Promise<TranslationCatalogue>>;

export type LanguageWithTexts = 'en' | keyof typeof otherLanguages;

const translator = createTranslator(en, otherLanguages);

/** For workflows, helpers and tables. A text that it has returned doesn't change with the language. */
export const t: TextLookup = createLookup('common');

export const locale = {
  get language() {
    return translator.language;
  },
  changeLanguage: translator.changeLanguage,
  loadCatalogue: translator.loadCatalogue,
  hasCatalogue: translator.hasCatalogue,
  exists: translator.exists,
  t,
};

/** For screens: `const t = useText('landing')`. The screen is drawn again when the language changes. */
export function useText<N extends TextNamespace = 'common'>(namespace?: N): TextLookup<N> {
  const getLookup = () => lookupFor(namespace ?? 'common');
  return useSyncExternalStore(translator.subscribe, getLookup, getLookup);
}

/** A new language brings new lookups, which is what makes screens and their memoised parts draw again. */
const lookups = new Map<string, ReturnType<typeof createLookup>>();
translator.subscribe(() => lookups.clear());

function lookupFor(namespace: string) {
  const lookup = lookups.get(namespace) ?? createLookup(namespace);
  lookups.set(namespace, lookup);
  return lookup;
}

function createLookup(namespace: string) {
  const withSteps = (key: string, values?: TextValues) => translator.lookUp(key, values, namespace);
  const dynamic = (key: string, values?: TextValues) => {
    const text = withSteps(key, values);
    return typeof text === 'string' ? text : Object.values(text).join('\n');
  };
  return Object.assign((key: string, values?: TextValues) => dynamic(key, values), { dynamic, withSteps });
}
