import { format, type Locale } from 'date-fns';
import { de } from 'date-fns/locale/de';
import { es } from 'date-fns/locale/es';
import { fr } from 'date-fns/locale/fr';
import { it } from 'date-fns/locale/it';
import type { TarvoLanguages } from '@/constants/languages';
import { locale } from '@/locales';
import { type DateOrText, parseDateOrISO } from './dates';

interface DateForm {
  /** The names of days and months. It is a function, so that their module only runs when the language is used. */
  getNames: () => Locale;
  /** "do" is the day as an ordinal: "5." in German, and in French "1er", but "5". */
  day: string;
  dayAndMonth: string;
  /** What stands between a month's full name and the day or the year: "5 de marzo de 2024". */
  link?: string;
  /** What follows the day of the week. A comma if it isn't given. */
  comma?: string;
}

/** English isn't among them, because the date library writes it by itself. */
const forms: Readonly<Record<string, DateForm | undefined>> = {
  de: { getNames: () => de, day: 'do', dayAndMonth: 'd.M.' },
  es: { getNames: () => es, day: 'd', dayAndMonth: 'd/M', link: " 'de' " },
  fr: { getNames: () => fr, day: 'do', dayAndMonth: 'd/M', comma: '' },
  it: { getNames: () => it, day: 'd', dayAndMonth: 'd/M', comma: '' },
} satisfies Record<Exclude<TarvoLanguages, 'en'>, DateForm>;

/**
 * Writes a date in the app's language. The pattern is given in the English order, "MMM d, yyyy" or "MM/d". In the other
 * languages, the day then comes first.
 */
export function writeDate(date: DateOrText, pattern: string) {
  const form = forms[locale.language];
  const moment = parseDateOrISO(date);
  return form
    ? format(moment, putDayFirst(pattern, form), { locale: form.getNames() })
    : format(moment, pattern);
}

const putDayFirst = (pattern: string, { day, dayAndMonth, link = ' ', comma = ',' }: DateForm) =>
  pattern
    .replace(/MM?\/dd?/, dayAndMonth)
    .replace(/(E+),/, `$1${comma}`)
    .replace(
      /(?:(y+) )?(MMMM?)(?: (d[do]?))?(?:,? (y+))?/,
      (_, yearBefore: string | undefined, month: string, hasDay?: string, yearAfter?: string) =>
        [hasDay && day, month, yearBefore ?? yearAfter].filter(Boolean).join(month === 'MMMM' ? link : ' '),
    );
