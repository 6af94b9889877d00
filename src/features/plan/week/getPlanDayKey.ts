import type { PlanDay } from '@/records/plan';

/** What tells the rows of a week apart. */
export const getPlanDayKey = ({ week, day }: PlanDay) => `Plan_List_${week}_${day}`;
