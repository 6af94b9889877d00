import { TarvoLanguages } from '@/constants/languages';
import { locale } from '@/locales';

/**
 * The app writes decimals with a point in all languages. Only people who read English take a comma for a sign between
 * thousands, so all others get a narrow space.
 */
export function formatThousands(value: number) {
  const gap = locale.language === TarvoLanguages.EN ? ',' : '\u202f';
  return String(Math.round(value)).replace(/\B(?=(\d{3})+$)/g, gap);
}
