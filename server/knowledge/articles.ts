import type { TarvoLanguages } from '@/constants/languages';
import type { knowledge } from '@/locales/en/knowledge';
import { colors } from '@/theme/colors';
import type { Subject } from '../assets/pictures/subjects';
import { de } from './texts/de';
import { en } from './texts/en';
import { es } from './texts/es';
import { fr } from './texts/fr';
import { it } from './texts/it';

/** Never change an article's id: the articles that people have read are stored by it. */
export const articles: Record<TarvoLanguages, typeof en> = { de, en, es, fr, it };

/** What the picture of each article shows. */
export const articleSubjects: Readonly<Record<keyof typeof en, Subject>> = {
  1: 'runAndWalk',
  2: 'talk',
  3: 'shoes',
  4: 'plate',
  5: 'water',
  6: 'heart',
  7: 'soreKnee',
  8: 'snow',
};

interface Category {
  id: number;
  name: keyof typeof knowledge;
  subject: Subject;
  color: string;
  articles: readonly (keyof typeof en)[];
}

/** In the order in which the app shows them. */
export const categories: readonly Category[] = [
  { id: 1, name: 'getting_started', subject: 'outlook', color: colors.primary75, articles: [1, 2, 3] },
  { id: 2, name: 'food_and_nutrition', subject: 'groceries', color: colors.orange100, articles: [4, 5] },
  { id: 3, name: 'health_and_safety', subject: 'firstAid', color: colors.blue100, articles: [6, 7] },
  { id: 4, name: 'beat_the_cold', subject: 'hat', color: colors.purple100, articles: [8] },
];
