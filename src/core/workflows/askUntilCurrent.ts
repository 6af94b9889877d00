import { call, type SagaGenerator, select } from 'typed-redux-saga';
import type { RootState } from '@/core/rootState';

/**
 * Asks the server for something that can also be changed on the phone. If it was changed there while the answer was on
 * its way, the answer may be out of date, so the server is asked again.
 */
export function* askUntilCurrent<Answer>(
  ask: () => Promise<Answer>,
  findWhatMatters: (state: RootState) => readonly unknown[],
): SagaGenerator<Answer> {
  while (true) {
    const before = yield* select(findWhatMatters);
    const answer = yield* call(ask);
    const after = yield* select(findWhatMatters);
    if (before.every((value, index) => value === after[index])) return answer;
  }
}
