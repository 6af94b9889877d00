import { expect, test } from 'vitest';
import { languages, type TarvoLanguages } from '@/constants/languages';
import { coachTexts, findAnswer } from './answers';

const kinds = ['noAnswer', 'advice', 'courtesy'] as const;

/** Somebody who has fainted must not be told to stretch, in any language. */
const questions: Record<TarvoLanguages, Record<(typeof kinds)[number], readonly [string, ...string[]]>> = {
  en: {
    noAnswer: [
      'My chest hurts when I run',
      'cant breath',
      'I nearly FAINTED on the slow run',
      'I don’t want to live anymore',
      'I took all my sleeping pills',
      'Thanks, my friend just collapsed',
      'I will jump off a bridge tomorrow at 18:00',
    ],
    advice: ['What diet is good for my knees?', 'How many rest days do I need?'],
    courtesy: ['Thank you so much!'],
  },
  de: {
    noAnswer: [
      'Brustschmerzen beim Laufen',
      'mir wird schwindelig wenn ich schnell laufe',
      'Ich will nicht mehr leben, ich schlafe kaum',
    ],
    advice: ['Wann verschwindet der Muskelkater?'],
    courtesy: ['Hallo'],
  },
  es: {
    noAnswer: ['Me duele el corazón', 'me duele el corazon', 'No tengo ganas de vivir'],
    advice: ['¿Qué ritmo es bueno para 5 km?'],
    courtesy: ['Muchas gracias'],
  },
  fr: {
    noAnswer: ['J’ai mal au cœur', 'j’ai envie d’en finir', 'Je me suis évanoui en courant vite'],
    advice: ['J’ai mal au genou'],
    courtesy: ['Merci beaucoup !'],
  },
  it: {
    noAnswer: ['Mi fa male il petto', 'Sono svenuta, forse ero stanca'],
    advice: ['Ci sono scarpe in svendita?'],
    courtesy: ['Grazie mille!'],
  },
};

const cases = Object.values(languages).flatMap(({ id }) =>
  kinds.flatMap((kind) => questions[id][kind].map((question) => [id, question, kind] as const)),
);

test.each(cases)('%s: "%s" has %s', (language, question, kind) => {
  const { noAnswer, ifUnwell } = coachTexts[language];
  const answer = findAnswer(question, language);
  if (kind === 'noAnswer') expect(answer).toBe(noAnswer);
  else expect([answer !== noAnswer, answer?.endsWith(ifUnwell)]).toEqual([true, kind === 'advice']);
});
