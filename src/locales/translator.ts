/** The numbered steps of an exercise or workout: "description_1", "description_2"… in order. */
export type TextSteps = Readonly<Record<`description_${number}`, string>>;

export type TranslationCatalogue = Readonly<Record<string, Readonly<Record<string, string | TextSteps>>>>;

/** What is inserted for the `{{name}}` places of a text. A number as `count` also picks the plural form. */
export type TextValues = Readonly<Record<string, unknown>>;

const defaultNamespace = 'common';
const fallbackLanguage = 'en';

/**
 * Finds texts by "namespace:key" in the current language, else in English, else shows the key itself.
 * The other languages are read only when one of them is chosen.
 */
export function createTranslator(
  english: TranslationCatalogue,
  otherLanguages: Readonly<Record<string, () => Promise<TranslationCatalogue>>>,
) {
  let language = fallbackLanguage;
  let catalogue = english;
  let latestSwitch = 0;
  const listeners = new Set<() => void>();

  function find(key: string, boundNamespace: string, count?: unknown) {
    const [namespace, name] = splitKey(key, boundNamespace, english);
    const text =
      pickForm(catalogue, namespace, name, isSingular(count, language)) ??
      pickForm(english, namespace, name, isSingular(count, fallbackLanguage));
    return { name, text };
  }

  /** In a browser this is a download, which can fail; the next call tries again. */
  const loadCatalogue = async (code: string) =>
    Object.hasOwn(otherLanguages, code) ? ((await otherLanguages[code]?.()) ?? english) : english;

  return {
    get language() {
      return language;
    },

    loadCatalogue,

    /** Whether the app has texts in this language. The server may know others. */
    hasCatalogue: (code: string) => code === fallbackLanguage || Object.hasOwn(otherLanguages, code),

    /**
     * Resolves once the texts are in the new language. If they can't be loaded, the old language stays. When several
     * changes are under way, the one that was asked for last counts.
     */
    async changeLanguage(code: string) {
      latestSwitch += 1;
      const thisSwitch = latestSwitch;
      const next = await loadCatalogue(code).catch(() => undefined);
      if (!next || thisSwitch !== latestSwitch) return;
      language = code;
      catalogue = next;
      for (const listener of listeners) listener();
    },

    exists(key: string) {
      return find(key, defaultNamespace).text !== undefined;
    },

    /** A server may leave out a field that should hold a key. Then the text is empty, but the screen is still shown. */
    lookUp(key?: string | null, values?: TextValues, boundNamespace = defaultNamespace): string | TextSteps {
      const { name, text } = find(key ?? '', boundNamespace, values?.count);
      if (text === undefined) return name;
      return typeof text === 'string' ? insertValues(text, values) : text;
    },

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

/**
 * Messages from the server and whole sentences are looked up, too, and some contain a colon: "Sorry: try again". What
 * stands before the colon is only a namespace if there is one of that name, or if both sides are written like keys.
 */
function splitKey(key: string, boundNamespace: string, english: TranslationCatalogue): [string, string] {
  const colon = key.indexOf(':');
  const prefix = key.slice(0, Math.max(colon, 0));
  const isFullKey = Object.hasOwn(english, prefix) || /^[a-z]\w*:\w+$/i.test(key);
  return isFullKey ? [prefix, key.slice(colon + 1)] : [boundNamespace, key];
}

function pickForm(catalogue: TranslationCatalogue, namespace: string, name: string, singular: boolean) {
  const texts = Object.hasOwn(catalogue, namespace) ? catalogue[namespace] : undefined;
  if (!texts) return undefined;
  const plural = `${name}_plural`;
  if (!singular && Object.hasOwn(texts, plural)) return texts[plural];
  return Object.hasOwn(texts, name) ? texts[name] : undefined;
}

/** A count given as text is only inserted. It doesn't choose between singular and plural. */
function isSingular(count: unknown, language: string) {
  if (typeof count !== 'number') return true;
  return count === 1 || (count === 0 && language === 'fr');
}

function insertValues(text: string, values: TextValues = {}) {
  return text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(values[name] ?? ''));
}
