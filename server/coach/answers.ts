import type { TarvoLanguages } from '@/constants/languages';
import { de } from './texts/de';
import { en } from './texts/en';
import { es } from './texts/es';
import { fr } from './texts/fr';
import { it } from './texts/it';

export const coachTexts: Record<TarvoLanguages, typeof en> = { de, en, es, fr, it };

/** What somebody in danger hears, whatever else the question is about. */
export function findEmergency(question: string, language: TarvoLanguages) {
  const { harmless, dying, emergencySigns, emergency, noAnswer } = coachTexts[language];
  const words = harmless.reduce((left, phrase) => left.replace(phrase, '.'), toPlainWords(question));
  if (dying.some((sign) => sign.test(words))) return noAnswer;
  return emergencySigns.some((sign) => sign.test(words)) ? emergency : undefined;
}

export function findAnswer(question: string, language: TarvoLanguages) {
  const words = toPlainWords(question);
  return coachTexts[language].answers.find(([known]) => known.test(words))?.[1];
}

/** People leave out accents when they are in a hurry. */
export const toPlainWords = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replaceAll('œ', 'oe')
    .replaceAll('’', "'")
    .replace(/\s+/g, ' ');
