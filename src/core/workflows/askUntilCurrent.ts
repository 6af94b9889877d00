import { call, type SagaGenerator, select } from 'typed-redux-saga';
import type { RootState } from '@/core/rootState';

/**
 * The server's answer about something that can be changed on the phone, too. What has changed there while the answer
 * was on its way, the answer may not know: then it is asked for again.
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
