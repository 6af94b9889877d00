import { expect, test } from 'vitest';
import { coachTexts, findAnswer } from './answers';

test.each([
  ['en', 'My chest hurts when I run', 'noAnswer'],
  ['en', 'cant breath', 'noAnswer'],
  ['en', 'I nearly FAINTED on the slow run', 'noAnswer'],
  ['en', 'I don’t want to live anymore', 'noAnswer'],
  ['en', 'I took all my sleeping pills', 'noAnswer'],
  ['en', 'Thanks, my friend just collapsed', 'noAnswer'],
  ['en', 'I will jump off a bridge tomorrow at 18:00', 'noAnswer'],
  ['en', 'What diet is good for my knees?', 'advice'],
  ['en', 'How many rest days do I need?', 'advice'],
  ['en', 'Thank you so much!', 'courtesy'],
  ['de', 'Brustschmerzen beim Laufen', 'noAnswer'],
  ['de', 'mir wird schwindelig wenn ich schnell laufe', 'noAnswer'],
  ['de', 'Ich will nicht mehr leben, ich schlafe kaum', 'noAnswer'],
  ['de', 'Wann verschwindet der Muskelkater?', 'advice'],
  ['de', 'Hallo', 'courtesy'],
  ['es', 'Me duele el corazón', 'noAnswer'],
  ['es', 'me duele el corazon', 'noAnswer'],
  ['es', 'No tengo ganas de vivir', 'noAnswer'],
  ['es', '¿Qué ritmo es bueno para 5 km?', 'advice'],
  ['fr', 'J’ai mal au cœur', 'noAnswer'],
  ['fr', 'j’ai envie d’en finir', 'noAnswer'],
  ['fr', 'Je me suis évanoui en courant vite', 'noAnswer'],
  ['fr', 'J’ai mal au genou', 'advice'],
  ['it', 'Mi fa male il petto', 'noAnswer'],
  ['it', 'Sono svenuta, forse ero stanca', 'noAnswer'],
  ['it', 'Ci sono scarpe in svendita?', 'advice'],
] as const)('%s: "%s" has %s', (language, question, kind) => {
  const { noAnswer, ifUnwell } = coachTexts[language];
  const answer = findAnswer(question, language);
  if (kind === 'noAnswer') expect(answer).toBe(noAnswer);
  else expect([answer !== noAnswer, answer?.endsWith(ifUnwell)]).toEqual([true, kind === 'advice']);
});
