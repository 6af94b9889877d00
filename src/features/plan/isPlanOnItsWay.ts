import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/** The plan is fetched after the profile, which tells whose plan it is. So both count. */
export function isPlanOnItsWay(state: RootState): boolean {
  const { userRefresh, workouts } = selectors.ui.getOnSync;
  return workouts(state).loading || userRefresh(state).loading;
}
