import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/** The profile comes before it: only that tells whose plan it is. */
export function isPlanOnItsWay(state: RootState): boolean {
  const { userRefresh, workouts } = selectors.ui.getOnSync;
  return workouts(state).loading || userRefresh(state).loading;
}
