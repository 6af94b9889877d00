import { now } from '@zuroruride/ru-duzav/time';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/** Milliseconds after which another point should have come. */
const longestStep = 1500;

/** For the tick of a clock: while no points come the pace falls. Each point that does come has measured it already. */
export function isPaceDue(state: RootState) {
  const run = selectors.location.getTrackableRun(state);
  // The clock of a phone can also be set back.
  return run !== undefined && Math.abs(now().getTime() - Date.parse(run.lastUpdateDate)) > longestStep;
}
