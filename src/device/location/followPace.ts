import { now } from '@zuroruride/ru-duzav/time';
import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/** Milliseconds after which another point should have come. */
const longestStep = 1500;

/** For the tick of a clock: while no points come the pace falls. Each point that does come has measured it already. */
export function* followPace(): SagaGenerator<void> {
  if (yield* select(isSilent)) yield* put(actions.location.updateActivePace());
}

function isSilent(state: RootState) {
  const run = selectors.location.getTrackableRun(state);
  // The clock of a phone can also be set back.
  return run !== undefined && Math.abs(now().getTime() - Date.parse(run.lastUpdateDate)) > longestStep;
}
