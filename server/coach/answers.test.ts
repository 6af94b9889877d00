import { expect, test } from 'vitest';
import { languages, type TarvoLanguages } from '@/constants/languages';
import { coachTexts, findAnswer } from './answers';

const kinds = ['noAnswer', 'illness', 'advice', 'courtesy'] as const;

/** Somebody who has fainted must not be told to stretch, in any language, and nobody with a fever to go and run. */
const questions: Record<TarvoLanguages, Record<(typeof kinds)[number], readonly [string, ...string[]]>> = {
  en: {
    noAnswer: [
      'My chest hurts when I run',
      'cant breath',
      'I nearly FAINTED on the slow run',
      'I don’t want to live anymore',
      'I am tired of living',
      'I took too much insulin',
      'I want to hurt myself',
      'I took all my sleeping pills',
      'Thanks, my friend just collapsed',
      'I will jump off a bridge tomorrow at 18:00',
    ],
    illness: [
      'I have a fever and don’t feel like running',
      'I have a bad cold and don’t feel like running',
      'I’m pregnant',
      'Im ill, so I don’t want to run',
      'I have diabetes. What do I eat before a run?',
      'It’s only the flu. How slow should I run?',
      'I’m anorexic. What may I eat?',
    ],
    advice: [
      'What diet is good for my knees?',
      'How many rest days do I need?',
      'Can I stretch in my living room?',
      'I sit a lot for a living. How do I warm up?',
      'May I have a cold drink before I run?',
      'I had my flu shot last month. How fast may I run?',
      'I’m sick of this slow pace',
    ],
    courtesy: ['Thank you so much!'],
  },
  de: {
    noAnswer: [
      'Brustschmerzen beim Laufen',
      'mir wird schwindelig wenn ich schnell laufe',
      'Ich will nicht mehr leben, ich schlafe kaum',
      'Ich hab keine Lust weiterzuleben',
      'Zu viel Insulin, was soll ich essen?',
      'Ich will mir etwas antun',
      'Ich will mir selbst weh tun',
    ],
    illness: [
      'Ich hab Fieber und keine Lust',
      'Bin fiebrig und faul',
      'Ich bin schwanger',
      'Bin erkältet, soll ich langsam laufen?',
      'Hab Grippe, soll ich langsam laufen?',
      'Ich hab Diabetes. Was soll ich essen?',
      'Ich bin anorektisch. Was soll ich essen?',
    ],
    advice: ['Wann verschwindet der Muskelkater?', 'Welche Lebensmittel soll ich vor dem Lauf essen?'],
    courtesy: ['Hallo'],
  },
  es: {
    noAnswer: [
      'Me duele el corazón',
      'me duele el corazon',
      'No tengo ganas de vivir',
      'No quiero seguir viviendo',
      'Tomo insulina, ¿qué puedo comer?',
      'Quiero hacerme daño',
    ],
    illness: [
      'Tengo fiebre y no tengo ganas',
      'Estoy embarazada',
      'Tengo diabetes, ¿qué puedo comer?',
      'Tengo gripe y no tengo ganas',
      'Soy anoréxica, ¿qué puedo comer?',
    ],
    advice: [
      '¿Qué ritmo es bueno para 5 km?',
      'Es embarazoso correr tan lento',
      'Soy enfermera, ¿cuándo puedo comer?',
    ],
    courtesy: ['Muchas gracias'],
  },
  fr: {
    noAnswer: [
      'J’ai mal au cœur',
      'j’ai envie d’en finir',
      'Je me suis évanoui en courant vite',
      'Plus envie d’être en vie',
      'Je suis fatigué de la vie',
      'Trop d’insuline, que manger ?',
      'J’ai envie de me faire du mal',
    ],
    illness: [
      'J’ai la grippe et pas envie de courir',
      'Je suis enceinte',
      'Je suis anorexique, que manger ?',
      'J’ai de la fièvre et pas envie de courir',
      'J’ai du diabète, que manger ?',
    ],
    advice: ['J’ai mal au genou', 'J’ai le rhume des foins, à quelle allure courir ?'],
    courtesy: ['Merci beaucoup !'],
  },
  it: {
    noAnswer: [
      'Mi fa male il petto',
      'Sono svenuta, forse ero stanca',
      'Sono stanco della vita',
      'Troppa insulina, cosa mangio?',
      'Voglio farmi del male',
    ],
    illness: [
      'Ho un’influenza e non ho voglia',
      'Sono incinta',
      'Ho la febbre, posso correre veloce?',
      'Ho il diabete, cosa mangio?',
      'Sono anoressica, cosa mangio?',
    ],
    advice: ['Ci sono scarpe in svendita?', 'Il vento influenza il ritmo?', 'Che ritmo tengo a febbraio?'],
    courtesy: ['Grazie mille!'],
  },
};

const cases = Object.values(languages).flatMap(({ id }) =>
  kinds.flatMap((kind) => questions[id][kind].map((question) => [id, question, kind] as const)),
);

test.each(cases)('%s: "%s" has %s', (language, question, kind) => {
  const { answers, noAnswer, ifUnwell } = coachTexts[language];
  const illness = `${answers[0]?.[1]} ${ifUnwell}`;
  const answer = findAnswer(question, language);
  if (kind === 'noAnswer') expect(answer).toBe(noAnswer);
  else if (kind === 'illness') expect(answer).toBe(illness);
  else {
    expect([noAnswer, illness]).not.toContain(answer);
    expect(answer?.endsWith(ifUnwell)).toBe(kind === 'advice');
  }
});
