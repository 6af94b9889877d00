import type { PlanDay } from '@/records/plan';

/** Days from the start of the plan to this one. */
export const getWorkoutIndex = ({ day = 1, week = 1 }: Pick<PlanDay, 'day' | 'week'>) =>
  day - 1 + (week - 1) * 7;
