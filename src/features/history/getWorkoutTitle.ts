import { HistoryWorkoutTypes } from '@/constants/history';
import { locale, t } from '@/locales';
import type { HistoryWorkoutItem } from '@/records/history';
import { getRunNameFromTimestamp } from '@/utils/run/runNames';

/** What a past workout is called, for example "First run" or "Monday Morning run". */
export function getWorkoutTitle({ type, key, completion_date }: HistoryWorkoutItem): string {
  if (type === HistoryWorkoutTypes.FIRST_RUN) return t('workoutTitles:first_run');
  const name = `workoutTitles:${key}`;
  // The plan may have workouts that are newer than the app, which has no title for them.
  if (key && locale.exists(name)) return t.dynamic(name);
  return getRunNameFromTimestamp(completion_date) ?? '';
}
