import { addDays, isSameMonth } from 'date-fns';
import { TarvoLanguages } from '@/constants/languages';
import { WeightGraphTypes } from '@/constants/weight';
import { locale, t } from '@/locales';
import type { WeightEntry } from '@/records/user';
import { isSmallScreen } from '@/theme/screen';
import { parseTarvoDate, type WeekStart } from '@/utils/dates';
import { formatWithLocale, getDayLabelFromIndex } from '@/utils/dateTexts';
import { getGraphStartEnd, getWeightDay } from './weightPeriods';

/** How many places the chart has for points. */
const getGraphXLength = (type: WeightGraphTypes) => ({ week: 7, month: 5, year: 12, all: 7 })[type];

/** What stands below these places: days of the week, parts of the month, or months. */
export function getGraphLabels(type: WeightGraphTypes, start: Date): string[] {
  if (type === WeightGraphTypes.ALL) return [];
  const writeLabel = { week: writeWeekday, month: writeDaysOfMonth, year: writeMonth }[type];
  return Array.from({ length: getGraphXLength(type) }, (_, index) => writeLabel(index, start));
}

const writeWeekday = (index: number, start: Date) => getDayLabelFromIndex(start, index);

const writeDaysOfMonth = (index: number, start: Date) =>
  [7 * index, 7 * index + 6].map((days) => addDays(start, days).getDate()).join('-');

function writeMonth(index: number) {
  // "juin" and "juil" are told apart by their last letter.
  const isFrenchSummer = locale.language === TarvoLanguages.FR && (index === 5 || index === 6);
  return t.dynamic(`dates:month${index}`).slice(0, isFrenchSummer ? 4 : isSmallScreen ? 2 : 3);
}

/** "March 2 - 8", where the day comes first "2 - 8 de marzo", and "January - December 2026". */
export function getGraphTitle(type: WeightGraphTypes, weekStart: WeekStart): string {
  if (type === WeightGraphTypes.ALL) return '';
  const { start, end } = getGraphStartEnd(type, weekStart);
  if (type === WeightGraphTypes.YEAR) {
    return `${formatWithLocale(start, 'MMMM', true)} - ${formatWithLocale(end, 'MMMM yyyy')}`;
  }
  const from = formatWithLocale(start, 'MMMM d');
  const [first = ''] = from.split(' ');
  if (!/^\d/.test(first)) return `${from} - ${end.getDate()}`;
  return `${isSameMonth(start, end) ? first : from} - ${formatWithLocale(end, 'MMMM d')}`;
}

/** "Today", "Tue, Mar 4", and in another year "2023 Mar 4". */
export function getWeightEntryTitle(today: string, entry: WeightEntry): string {
  const day = getWeightDay(entry);
  if (day === today) return t('dates:today');
  const isThisYear = day.slice(0, 4) === today.slice(0, 4);
  return formatWithLocale(parseTarvoDate(day), isThisYear ? 'EEE, MMM d' : 'yyyy MMM d');
}
