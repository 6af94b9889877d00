/*
 * Checks key lookup, value insertion, plural choice and language switching of a translator built
 * from small in-memory catalogues. English is passed in directly and serves as the fallback, while
 * French arrives through an async loader, so a test must await changeLanguage before it expects
 * French text. Each test builds its own translator, so a language chosen in one cannot leak into
 * another.
 */
import { describe, expect, it } from 'vitest';
import { createTranslator, type TranslationCatalogue } from './translator';

const steps = { description_1: 'Stand tall', description_2: 'Lean forward' };
const english: TranslationCatalogue = {
  common: { back: 'Back', greeting: 'Hi {{name}}, {{name}} {{unit}}!', onlyEnglish: 'Only here' },
  units: { day: '{{count}} day', day_plural: '{{count}} days', week: 'week' },
  exerciseDescriptions: { plank: steps },
};
/**
 * Leaves out onlyEnglish and week on purpose, so that falling back to English can be observed.
 */
const french: TranslationCatalogue = {
  common: { back: 'Retour' },
  units: { day: '{{count}} jour', day_plural: '{{count}} jours' },
};

/**
 * Tests pass their own loader to make a download fail or finish late.
 */
const createSample = (load = async () => french) => createTranslator(english, { fr: load });

describe('a text', () => {
  // Each row holds key, expected text, values and namespace; without a namespace, a bare key is
  // sought in common. In the first greeting row, $& must stay literal although String.replace
  // treats it as a pattern, the inserted {{unit}} must not be filled again, and the missing unit
  // becomes empty, leaving the space before the exclamation mark.
  it.each<[string, string, Record<string, unknown>?, string?]>([
    ['units:week', 'week'],
    ['back', 'Back'],
    ['week', 'week', undefined, 'units'],
    ['common:back', 'Back', undefined, 'units'],
    // A text that is no key is returned as it is.
    ['back', 'back', undefined, 'units'],
    ['common:Your card was declined: try again', 'Your card was declined: try again'],
    ['Sorry: try again at 12:30', 'Sorry: try again at 12:30'],
    ['nowhere:key', 'key'],
    ['common:toString', 'toString'],
    ['constructor:name', 'name'],
    ['common:', ''],
    // Inserted values
    ['greeting', 'Hi $& <b>{{unit}}</b>, $& <b>{{unit}}</b> !', { name: '$& <b>{{unit}}</b>', unused: 1 }],
    ['greeting', 'Hi 0, 0 km!', { name: 0, unit: 'km' }],
    // Plural forms
    ['units:day', '1 day', { count: 1 }],
    ['units:day', '0 days', { count: 0 }],
    ['units:day', '1.5 days', { count: 1.5 }],
    ['units:day', '2 day', { count: '2' }],
    ['units:week', 'week', { count: 2 }],
  ])('%s reads "%s"', (key, text, values, namespace) => {
    expect(createSample().lookUp(key, values, namespace)).toBe(text);
  });

  it.each([undefined, null])('whose key a server has left out is empty: %s', (key) => {
    expect(createSample().lookUp(key)).toBe('');
  });

  it('that consists of numbered steps is returned as a record of them', () => {
    // toBe compares identity, so the catalogue's own object must come back, not a copy.
    expect(createSample().lookUp('exerciseDescriptions:plank', { count: 2 })).toBe(steps);
  });

  it('exists only if the catalogue has its key', () => {
    const { exists } = createSample();
    // Here exists runs detached from its translator and also receives map's index and array, so it
    // must depend on neither this nor a lone argument.
    expect(['common:back', 'exerciseDescriptions:plank', 'common:toString', 'quiz:back'].map(exists)).toEqual(
      [true, true, false, false],
    );
  });
});

describe('another language', () => {
  it('shows its own texts, and English ones where it has none', async () => {
    const translator = createSample();
    await translator.changeLanguage('fr');
    expect(translator.language).toBe('fr');
    expect(translator.lookUp('back')).toBe('Retour');
    expect(translator.lookUp('onlyEnglish')).toBe('Only here');
    expect(translator.exists('onlyEnglish')).toBe(true);
    // French counts 0 as singular, unlike the English row that expects "0 days".
    expect([0, 1, 2].map((count) => translator.lookUp('units:day', { count }))).toEqual([
      '0 jour',
      '1 jour',
      '2 jours',
    ]);
  });

  it('without a catalogue shows English', async () => {
    const translator = createSample();
    await translator.changeLanguage('fr');
    // Coming from French, this shows that the previous language's texts do not linger.
    await translator.changeLanguage('pt');
    expect(translator.language).toBe('pt');
    expect(translator.lookUp('back')).toBe('Back');
  });

  it('is loaded when it is chosen, and can be chosen again after a failed download', async () => {
    let attempts = 0;
    const translator = createSample(async () => {
      attempts += 1;
      if (attempts === 1) throw new Error('offline');
      return french;
    });
    expect(attempts).toBe(0);
    await translator.changeLanguage('fr');
    // The failed load does not reject changeLanguage; the language simply stays English.
    expect([translator.language, translator.lookUp('back')]).toEqual(['en', 'Back']);
    await translator.changeLanguage('fr');
    expect(translator.lookUp('back')).toBe('Retour');
  });

  it('that is chosen last stays, even if an earlier choice takes longer to load', async () => {
    let finishLoading = (_: TranslationCatalogue) => {};
    const translator = createSample(
      () =>
        new Promise((resolve) => {
          finishLoading = resolve;
        }),
    );
    const slowSwitch = translator.changeLanguage('fr');
    await translator.changeLanguage('en');
    // By now the loader must have replaced the empty finishLoading, or slowSwitch would never
    // settle.
    finishLoading(french);
    await slowSwitch;
    expect([translator.language, translator.lookUp('back')]).toEqual(['en', 'Back']);
  });
});
