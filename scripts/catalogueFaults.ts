import type { TextSteps, TranslationCatalogue } from '@/locales/translator';

/** "namespace:key" and what is wrong there. */
export type Fault = readonly [key: string, fault: string];

/** The tags for which the screens have an element. The text inside any other tag would not be shown. */
const knownTags = ['a', 'a_privacy', 'a_terms', 'b', 'color', 'span'];

/** What is wrong in a catalogue by itself, whatever its language. */
export function findOwnFaults(catalogue: TranslationCatalogue): Fault[] {
  return entriesOf(catalogue).flatMap(([key, text]) => {
    const faults = typeof text === 'string' ? [...findTextFaults(text)] : [...findStepFaults(text)];
    return [...faults, ...findPluralFaults(catalogue, key, text)].map((fault): Fault => [key, fault]);
  });
}

/** Where a catalogue does not say the same as the English one, as far as a machine can tell. */
export function findDifferences(english: TranslationCatalogue, other: TranslationCatalogue): Fault[] {
  const englishTexts = new Map(entriesOf(english));
  const otherTexts = new Map(entriesOf(other));
  const unknown = [...otherTexts.keys()].filter((key) => !englishTexts.has(key));
  return [
    ...[...englishTexts].flatMap(([key, text]) =>
      compareTexts(text, otherTexts.get(key)).map((fault): Fault => [key, fault]),
    ),
    ...unknown.map((key): Fault => [key, 'is no key of the English catalogue']),
  ];
}

export function findMissingKeys(catalogue: TranslationCatalogue, keys: Iterable<string>): Fault[] {
  const known = new Set<string>(entriesOf(catalogue).map(([key]) => key));
  return [...new Set(keys)].filter((key) => !known.has(key)).map((key) => [key, 'is read but has no text']);
}

function entriesOf(catalogue: TranslationCatalogue) {
  return Object.entries(catalogue).flatMap(([namespace, texts]) =>
    Object.entries(texts).map(([name, text]) => [`${namespace}:${name}`, text] as const),
  );
}

function* findTextFaults(text: string) {
  if (!text.trim()) yield 'is empty';
  if (/[{}]/.test(text.replace(/\{\{\w+\}\}/g, ''))) yield 'has a malformed placeholder';
  if (/\r|\n{3}/.test(text)) yield 'has more than two line breaks in a row, or one of another system';
  if (/ [!?:;]/.test(text)) yield 'has a space before "! ? : ;" at which a line can end';

  let openTag: string | undefined;
  for (const [tag, slash, name] of text.matchAll(/<(\/?)(\w+)>|[<>]/g)) {
    if (!name) yield `has a stray "${tag}"`;
    else if (!knownTags.includes(name)) yield `has the unknown tag ${tag}`;
    else if (slash && name !== openTag) yield `closes ${tag}, which is not open`;
    else if (!slash && openTag) yield `opens ${tag} inside <${openTag}>`;
    if (name) openTag = slash ? undefined : name;
  }
  if (openTag) yield `does not close <${openTag}>`;
}

function* findStepFaults(steps: TextSteps) {
  const names = Object.keys(steps);
  if (names.length < 2 || names.some((name, index) => name !== `description_${index + 1}`)) {
    yield 'has steps that are not description_1, description_2 and so on';
  }
  for (const step of Object.values(steps)) {
    if (/[{}<>]/.test(step)) yield `has a step that is not plain: "${step}"`;
    else yield* findTextFaults(step);
  }
}

function findPluralFaults(catalogue: TranslationCatalogue, key: string, text: string | TextSteps) {
  const [namespace = '', name = ''] = key.split(':');
  if (!name.endsWith('_plural')) return [];
  const singular = catalogue[namespace]?.[name.replace(/_plural$/, '')];
  if (singular === undefined) return ['is a plural without its singular'];
  // One of the two forms may do without the count: the singular can be "One run".
  return compareMarks(`${singular}{{count}}`, `${text}{{count}}`, 'than its singular');
}

function compareTexts(english: string | TextSteps, other: string | TextSteps | undefined) {
  if (other === undefined) return ['is missing'];
  if (typeof english !== 'string' || typeof other !== 'string') {
    if (typeof english === typeof other && Object.keys(english).length === Object.keys(other).length)
      return findCopies(english, other);
    return ['has other steps than the English text'];
  }
  const paragraphs = (text: string) => text.split('\n\n').length;
  const lines = (text: string) => text.split('\n').length;
  // A translation may leave out a line break that only divides the English text into two lines.
  const hasOtherBreaks = paragraphs(english) !== paragraphs(other) || lines(english) < lines(other);
  return [
    ...findCopies(english, other),
    ...compareMarks(english, other, 'than the English text'),
    ...(hasOtherBreaks ? ['has other line breaks than the English text'] : []),
  ];
}

/** Up to three words can be the same in both languages. */
function findCopies(english: string | TextSteps, other: string | TextSteps) {
  const textsOf = (text: string | TextSteps) => (typeof text === 'string' ? [text] : Object.values(text));
  const copies = textsOf(other).filter((text) => textsOf(english).includes(text));
  const countWords = (text: string) => text.split(/\s+/).filter((word) => /^[^{]*\p{L}/u.test(word)).length;
  return copies.some((text) => countWords(text) > 3) ? ['is still in English'] : [];
}

function compareMarks(expected: string, actual: string, than: string) {
  const marks = (text: string, mark: RegExp) => [...new Set(text.match(mark))].sort().join(' ') || 'none';
  return [['placeholders', /\{\{\w+\}\}/g] as const, ['tags', /<\w+>/g] as const].flatMap(([kind, mark]) => {
    const [wanted, found] = [marks(expected, mark), marks(actual, mark)];
    return wanted === found ? [] : [`has other ${kind} ${than}: ${found}, not ${wanted}`];
  });
}
