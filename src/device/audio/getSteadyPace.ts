import type { TrackableRun } from '@/records/run';
import { getElapsed } from '@/utils/run/getElapsed';
import { getSeparation } from '@/utils/run/locations';

/** In metres a second. Nobody walks more slowly. */
const slowestWalk = 0.7;
/** In milliseconds: as far back as the live pace looks. */
const lookBack = 7000;

/**
 * The live pace in metres a second, if the runner has kept moving for as long as it is measured. Otherwise undefined,
 * so that the coach says nothing about it: somebody who waits at a crossing hasn't slowed down.
 */
export function getSteadyPace({ path, activePace }: TrackableRun): number | undefined {
  const now = path.at(-1)?.day_time ?? '';
  for (let index = path.length - 1; index > 0; index--) {
    const [from, to] = path.slice(index - 1, index + 1);
    if (!from || !to) return undefined;
    const elapsed = getElapsed(from.day_time, to.day_time);
    const isWatched = elapsed < lookBack;
    const isMoving = getSeparation(from, to) * 1000 >= slowestWalk * elapsed;
    if (!isWatched || !isMoving) return undefined;
    if (getElapsed(from.day_time, now) >= lookBack) return activePace.paceMS || undefined;
  }
  return undefined;
}
