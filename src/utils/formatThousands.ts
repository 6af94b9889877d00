import { TarvoLanguages } from '@/constants/languages';
import { locale } from '@/locales';

/** All languages of the app write decimals with a point, so only English can set thousands apart with a comma. */
export function formatThousands(value: number) {
  const gap = locale.language === TarvoLanguages.EN ? ',' : '\u202f';
  return String(Math.round(value)).replace(/\B(?=(\d{3})+$)/g, gap);
}
