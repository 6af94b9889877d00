import { describe, expect, it } from 'vitest';
import type { TranslationCatalogue } from '@/locales/translator';
import { findDifferences, findMissingKeys, findOwnFaults } from './catalogueFaults';

const describeFaults = (faults: readonly (readonly string[])[]) => faults.map((fault) => fault.join(' '));

describe('a catalogue', () => {
  it('has no faults with tags, placeholders, plurals, steps and paragraphs', () => {
    const catalogue: TranslationCatalogue = {
      summary: {
        loss: 'Lose <color>{{weight}}</color> in a month.\n\nReally.',
        loss_plural: 'Lose <color>{{weight}}</color> in {{count}} months.',
      },
      steps: { squat: { description_1: 'Go down', description_2: 'Come up' } },
    };
    expect(findOwnFaults(catalogue)).toEqual([]);
  });

  it.each<[string, Record<string, string | Record<string, string>>, string]>([
    ['an empty text', { key: ' ' }, 'is empty'],
    ['a placeholder of one brace', { key: 'Hi {name}' }, 'malformed placeholder'],
    ['a placeholder left open', { key: 'Hi {{name}' }, 'malformed placeholder'],
    ['a placeholder with a format', { key: 'Hi {{name, upper}}' }, 'malformed placeholder'],
    ['three line breaks', { key: 'One\n\n\nTwo' }, 'line breaks'],
    ['a mark that could stand alone', { key: 'Bravo !' }, 'a space before'],
    ['an open tag', { key: 'A <b>bold text' }, 'does not close <b>'],
    ['a closed tag that was not open', { key: 'A bold</b> text' }, 'closes </b>'],
    ['a tag in a tag', { key: '<a>one <b>two</b></a>' }, 'opens <b> inside <a>'],
    ['a tag without an element', { key: 'A <i>thin</i> text' }, 'unknown tag <i>'],
    ['a tag with an attribute', { key: '<a href="x">text</a>' }, 'stray "<"'],
    ['a plural alone', { run_plural: 'runs' }, 'without its singular'],
    ['a plural that lost a value', { loss: '{{kg}} lost', loss_plural: '{{count}} lost' }, 'placeholders'],
    [
      'a missing step',
      { key: { description_1: 'Go', description_3: 'Stop' } },
      'description_1, description_2',
    ],
    ['a step with a value', { key: { description_1: 'Go', description_2: '{{n}} m' } }, 'not plain'],
  ])('has a fault with %s', (_, texts, fault) => {
    const catalogue = { texts } as TranslationCatalogue;
    const faults = describeFaults(findOwnFaults(catalogue));
    expect(faults).toContainEqual(expect.stringMatching(/^texts:\w+ /));
    expect(faults).toContainEqual(expect.stringContaining(fault));
  });
});

it('a translation must have the same keys, values, tags, steps and line breaks', () => {
  const squat = { description_1: 'Go down', description_2: 'Come up' };
  const english: TranslationCatalogue = {
    common: {
      missing: 'Missing',
      greeting: 'Hi {{name}}',
      link: 'See <a>this</a>',
      lines: 'One\ntwo',
      even: 'Three\nfour',
    },
    units: { day: 'day', day_plural: 'days' },
    steps: { squat, plank: squat, lunge: 'A lunge', same: squat },
    gone: { away: 'Away' },
  };
  const german: TranslationCatalogue = {
    common: {
      greeting: 'Hallo {{nombre}}',
      link: 'Siehe <b>dies</b>',
      lines: 'Eins\n\nzwei',
      even: 'Drei vier',
      more: 'Mehr',
    },
    units: { day: 'Tag' },
    steps: { squat: { description_1: 'Alles' }, plank: 'Alles', lunge: squat, same: squat },
  };
  expect(describeFaults(findDifferences(english, english))).toEqual([]);
  expect(describeFaults(findDifferences(english, german))).toEqual([
    'common:missing is missing',
    'common:greeting has other placeholders than the English text: {{nombre}}, not {{name}}',
    'common:link has other tags than the English text: <b>, not <a>',
    'common:lines has other line breaks than the English text',
    'units:day_plural is missing',
    'steps:squat has other steps than the English text',
    'steps:plank has other steps than the English text',
    'steps:lunge has other steps than the English text',
    'gone:away is missing',
    'common:more is no key of the English catalogue',
  ]);
});

it('a translation must not be a copy, unless it is short', () => {
  const plank = { description_1: 'Lean on your forearms', description_2: 'Hold' };
  const english: TranslationCatalogue = {
    common: { offline: 'You have no internet', watch: 'Apple Watch Series 4', done: '{{done}} / {{all}} km' },
    steps: { plank },
  };
  const german: TranslationCatalogue = {
    ...english,
    steps: { plank: { ...plank, description_2: 'Halten' } },
  };
  expect(describeFaults(findDifferences(english, german))).toEqual([
    'common:offline is still in English',
    'steps:plank is still in English',
  ]);
});

it('a key that is read must have a text', () => {
  const keys = ['meals:lunch', 'meals:brunch', 'meals:brunch'];
  expect(describeFaults(findMissingKeys({ meals: { lunch: 'Lunch' } }, keys))).toEqual([
    'meals:brunch is read but has no text',
  ]);
});
