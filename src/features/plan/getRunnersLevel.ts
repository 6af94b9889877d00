import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/** That of the plan. Until a plan has come, the profile knows it, if that is there. */
export function getRunnersLevel(state: RootState): number | undefined {
  const { user, workoutsPlan } = selectors;
  const ofProfile = user.getCode(state) ? user.getRunningLevel(state) : undefined;
  return workoutsPlan.getCurrentLevel(state) ?? ofProfile;
}
