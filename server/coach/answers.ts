import type { TarvoLanguages } from '@/constants/languages';
import { de } from './texts/de';
import { en } from './texts/en';
import { es } from './texts/es';
import { fr } from './texts/fr';
import { it } from './texts/it';

export const coachTexts: Record<TarvoLanguages, typeof en> = { de, en, es, fr, it };

/**
 * The advice on a word that the coach knows. It reads no sentences: whoever writes more may be in danger, and is told
 * whom to call.
 */
export function findAnswer(question: string, language: TarvoLanguages) {
  const { advice, emergency } = coachTexts[language];
  const words = toWords(question);
  // "L'acqua" is one word, in which the coach finds the one that it knows.
  const parts = words.flatMap((word) => word.split("'"));
  const [, known] = Object.entries(advice).find(([word]) => parts.includes(word.toLowerCase())) ?? [];
  if (!known || words.length > mostWords) return `${listWords(language)} ${emergency}`;
  return words.length === 1 ? known : `${known} ${emergency}`;
}

const mostWords = 3;

export function listWords(language: TarvoLanguages) {
  const { knownWords, advice } = coachTexts[language];
  return `${knownWords} ${Object.keys(advice).join(', ')}.`;
}

/** In small letters without accents, which people leave out when they are in a hurry. "18:00" counts as one word. */
export const toWords = (text: string): string[] =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replaceAll('’', "'")
    .match(/\d+[:.]\d+|[^\s\p{P}]+(?:'[^\s\p{P}]+)*/gu) ?? [];
