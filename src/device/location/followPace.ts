import { now } from '@zuroruride/ru-duzav/time';
import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';

/** Milliseconds after which another point should have come. */
const longestStep = 1500;

/** For the tick of a clock: while no points come the pace falls. Each point that does come has measured it already. */
export function* followPace(): SagaGenerator<void> {
  const run = yield* select(selectors.location.getTrackableRun);
  if (!run) return;
  // A phone's clock can also be set back.
  const silence = Math.abs(now().getTime() - Date.parse(run.lastUpdateDate));
  if (silence > longestStep) yield* put(actions.location.updateActivePace());
}
