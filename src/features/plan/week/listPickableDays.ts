import type { PlanWeek } from '@/records/plan';
import { getDayFromDate, parseTarvoDate } from '@/utils/dates';
import { getDayLabelFromFetchAndIndex } from '@/utils/dateTexts';
import { getWorkoutIndex } from '@/utils/plan/getWorkoutIndex';
import { isWorkoutDone } from '@/utils/plan/isWorkoutDone';

export interface PickableDay {
  /** "Monday, 5" */
  label: string;
  /** The weekday from 1, Monday. */
  value: number;
  completed: boolean;
}

/** The days of a week of the plan, to choose the training days from. */
export function listPickableDays(week: PlanWeek = [], startDay = ''): PickableDay[] {
  return week
    .filter((day) => day !== null)
    .map((day) => {
      const offset = getWorkoutIndex(day);
      return {
        label: getDayLabelFromFetchAndIndex(startDay, offset, 'EEEE, d'),
        value: getDayFromDate(parseTarvoDate(startDay), offset) + 1,
        completed: isWorkoutDone(day),
      };
    });
}
