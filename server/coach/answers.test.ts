import { expect, it } from 'vitest';
import { languages } from '@/constants/languages';
import { coachTexts, findAnswer } from './answers';

it.each([
  ['en', 'SHOES!', 'shoes', true],
  ['en', 'Which shoes?', 'shoes', false],
  ['en', 'What’s the pace?', 'pace', false],
  ['de', 'Welche Schuhe?', 'Schuhe', false],
  ['es', '¿Qué zapatillas?', 'zapatillas', false],
  ['fr', 'Quelle est l’allure\u00a0?', 'allure', false],
  ['it', "L'acqua?", 'acqua', true],
] as const)('%s: "%s" has the advice on %s', (language, question, word, isAlone) => {
  const { advice, emergency } = coachTexts[language];
  expect(findAnswer(question, language)).toBe(isAlone ? advice[word] : `${advice[word]} ${emergency}`);
});

it.each(Object.values(languages).map(({ id }) => id))(
  '%s: whoever writes anything else reads whom to call, and the words that have an answer',
  (language) => {
    const { advice, emergency } = coachTexts[language];
    const words = Object.keys(advice);
    for (const question of [`${words[0]}-${words[1]}? I can’t breathe`, 'constructor', '…'])
      expect(findAnswer(question, language)).toMatch(new RegExp(`${words.join(', ')}\\. ${emergency}$`));
    for (const [word, answer] of Object.entries(advice)) expect(findAnswer(word, language)).toBe(answer);
  },
);
