import type { TarvoLanguages } from '@/constants/languages';
import { de } from './texts/de';
import { en } from './texts/en';
import { es } from './texts/es';
import { fr } from './texts/fr';
import { it } from './texts/it';

export const coachTexts: Record<TarvoLanguages, typeof en> = { de, en, es, fr, it };

export function findAnswer(question: string, language: TarvoLanguages) {
  const { danger, noAnswer, answers, ifUnwell, courtesies } = coachTexts[language];
  const words = toPlainWords(question);
  if (danger.test(words)) return noAnswer;
  const find = (replies: typeof answers) => replies.find(([known]) => known.test(words))?.[1];
  const advice = find(answers);
  if (advice) return `${advice} ${ifUnwell}`;
  return words.split(' ').length <= longestCourtesy ? find(courtesies) : undefined;
}

/** In words. What begins with "Thanks" and goes on is about something else. */
const longestCourtesy = 4;

/** People leave out accents when they are in a hurry. */
export const toPlainWords = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replaceAll('œ', 'oe')
    .replaceAll('’', "'")
    .replace(/\s+/g, ' ');
