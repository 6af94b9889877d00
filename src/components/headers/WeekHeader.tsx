import { memo } from 'react';
import { Column } from '@/components/layout/Column';
import { useText } from '@/locales';
import type { WeekStart } from '@/utils/dates';
import { getWeekHeaderContent } from '@/utils/dateTexts';
import { WeekTitle } from './WeekTitle';

interface WeekHeaderProps {
  /** The first day of the plan shown, "yyyy-MM-dd". */
  fetchDate?: string | null;
  /** 0 is the week of that day. */
  weekIndex?: number;
  /** The person's first day of the week. */
  weekStart: WeekStart;
  /** Names the week by its number in the plan ("Week 1") instead of by today's date ("Next week"). */
  workoutFullPlan?: boolean;
}

/** The name and the days of a week. */
export const WeekHeader = memo(function WeekHeader({
  fetchDate,
  weekIndex = 0,
  weekStart,
  workoutFullPlan = false,
}: WeekHeaderProps) {
  const t = useText('dates');
  const { label, sublabel } = getWeekHeaderContent(weekIndex, fetchDate, weekStart);
  const planLabel = [t('week1'), t('week2')][weekIndex] ?? '';
  return (
    <Column ph={16}>
      <WeekTitle label={workoutFullPlan ? planLabel : label} sublabel={sublabel} />
    </Column>
  );
});
