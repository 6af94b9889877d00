import { format, type Locale } from 'date-fns';
import { de } from 'date-fns/locale/de';
import { es } from 'date-fns/locale/es';
import { fr } from 'date-fns/locale/fr';
import { it } from 'date-fns/locale/it';
import { locale } from '@/locales';
import { type DateOrText, parseDateOrISO } from './dates';

interface DateForm {
  /** The names of its days and months: a module that runs only once the language is spoken. */
  getNames: () => Locale;
  /** "do" is the day as an ordinal: "5." in German, and in French "1er", but "5". */
  day: string;
  dayAndMonth: string;
  /** Between a month's full name and what stands around it. */
  link?: string;
  /** Behind the day of the week. */
  comma?: string;
}

/** English is what the date library writes by itself. */
const forms: Readonly<Record<string, DateForm | undefined>> = {
  de: { getNames: () => de, day: 'do', dayAndMonth: 'd.M.' },
  es: { getNames: () => es, day: 'd', dayAndMonth: 'd/M', link: " 'de' " },
  fr: { getNames: () => fr, day: 'do', dayAndMonth: 'd/M', comma: '' },
  it: { getNames: () => it, day: 'd', dayAndMonth: 'd/M', comma: '' },
};

/**
 * Writes a date in the app's language. The pattern has the order of English, "MMM d, yyyy" or "MM/d"; where the day
 * comes first, it is put there.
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
