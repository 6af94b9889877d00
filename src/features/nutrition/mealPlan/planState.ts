import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

export const PlanStates = {
  /** There are meals, or they are being fetched for the first time. */
  SHOWN: 'shown',
  PREPARING: 'preparing',
  ENDED: 'ended',
  /** Nobody has asked for one, or it could not be made. */
  MISSING: 'missing',
} as const;
export type PlanStates = (typeof PlanStates)[keyof typeof PlanStates];

/** Whether the meal plan can be shown, and if not, why. */
export function getPlanState(state: RootState): PlanStates {
  const { nutrition, ui, user } = selectors;
  if (nutrition.getIsPreparingMeals(state)) return PlanStates.PREPARING;
  if (nutrition.getIsExpired(state)) return PlanStates.ENDED;
  if (!user.getWantsMeals(state) || nutrition.getIsFailed(state)) return PlanStates.MISSING;
  const isThere = nutrition.getMeals(state) !== undefined || ui.getOnSync.nutrition(state).loading;
  // If the plan could not be fetched, for example without internet, the page says that it will be there soon.
  return isThere ? PlanStates.SHOWN : PlanStates.PREPARING;
}
