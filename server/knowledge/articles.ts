import type { TarvoLanguages } from '@/constants/languages';
import type { knowledge } from '@/locales/en/knowledge';
import { colors } from '@/theme/colors';
import { de } from './texts/de';
import { en } from './texts/en';
import { es } from './texts/es';
import { fr } from './texts/fr';
import { it } from './texts/it';

/** An id stays with its article: people's read marks refer to it. */
export const articles: Record<TarvoLanguages, typeof en> = { de, en, es, fr, it };

interface Category {
  id: number;
  name: keyof typeof knowledge;
  color: string;
  articles: readonly (keyof typeof en)[];
}

/** In the order in which the app shows them. */
export const categories: readonly Category[] = [
  { id: 1, name: 'getting_started', color: colors.primary75, articles: [1, 2, 3] },
  { id: 2, name: 'food_and_nutrition', color: colors.orange100, articles: [4, 5] },
  { id: 3, name: 'health_and_safety', color: colors.blue100, articles: [6, 7] },
  { id: 4, name: 'beat_the_cold', color: colors.purple100, articles: [8] },
];
