import { type TextKey, t } from '@/locales';
import { type DateOrText, parseDateOrISO } from '@/utils/dates';
import { getDayFullLabel } from '@/utils/dateTexts';

const partsOfDay: readonly { before: number; name: TextKey }[] = [
  { before: 5, name: 'freeRun:nightRunWithDay' },
  { before: 12, name: 'freeRun:morningRunWithDay' },
  { before: 18, name: 'freeRun:afternoonRunWithDay' },
  { before: 24, name: 'freeRun:eveningRunWithDay' },
];

export const getRunNameFromTimestampKey = (hour: number) =>
  hour >= 0 ? partsOfDay.find(({ before }) => hour < before)?.name : undefined;

/** What a run without a name is called, for example "Monday Morning run". */
export function getRunNameFromTimestamp(stamp?: DateOrText): string | undefined {
  if (!stamp) return undefined;
  const date = parseDateOrISO(stamp);
  const key = getRunNameFromTimestampKey(date.getHours());
  return key && t(key, { day: getDayFullLabel(date) });
}
