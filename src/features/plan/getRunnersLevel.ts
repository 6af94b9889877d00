import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/**
 * The level of the stored plan. But if the first run has earned another one, that counts, even before the server has
 * made a plan for it. And as long as there is no plan, the profile's level counts.
 */
export function getRunnersLevel(state: RootState): number | undefined {
  const { firstRun, user, workoutsPlan } = selectors;
  // Whoever has just switched to another plan may have got another level with it.
  const isKnown = user.getCode(state) && workoutsPlan.getOutdated(state).current === 0;
  const ofProfile = isKnown ? user.getRunningLevel(state) : undefined;
  return firstRun.getEarnedLevel(state) ?? workoutsPlan.getCurrentLevel(state) ?? ofProfile;
}
