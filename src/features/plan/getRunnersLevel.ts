import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/**
 * That of the plan, unless the first run has earned another, of which the server still has to make one. Until a plan has
 * come, the profile knows it, if that is there.
 */
export function getRunnersLevel(state: RootState): number | undefined {
  const { firstRun, user, workoutsPlan } = selectors;
  const ofProfile = user.getCode(state) ? user.getRunningLevel(state) : undefined;
  return firstRun.getEarnedLevel(state) ?? workoutsPlan.getCurrentLevel(state) ?? ofProfile;
}
