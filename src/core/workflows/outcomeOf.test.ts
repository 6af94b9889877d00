import { createAction } from '@reduxjs/toolkit';
import { call, delay, fork, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startStore } from '../../../test/startStore';
import { outcomeOf, withOutcome } from './outcomeOf';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const work = createAction<{ time: number; fails?: boolean }>('WORK');

const worker = withOutcome(function* ({ payload }: ReturnType<typeof work>) {
  yield* delay(payload.time);
  return !payload.fails;
});

it.each([
  ['has done its work', takeLatest, [], { time: 20 }, [], 20, true],
  ['has failed', takeLatest, [], { time: 20, fails: true }, [], 20, false],
  ['takes too long', takeLatest, [], { time: 1e9 }, [], 60_000, false],
  ['was under way already', takeLeading, [{ time: 50 }], { time: 20 }, [], 50, true],
  ['is overtaken by another', takeLatest, [], { time: 20 }, [{ time: 50 }], 50, true],
])('waits for a workflow that %s', async (_, takeWork, before, asked, after, end, expected) => {
  let outcome: boolean | undefined;
  startStore(function* () {
    yield* takeWork(work, worker);
    for (const payload of before) yield* put(work(payload));
    yield* fork(function* () {
      outcome = yield* call(outcomeOf, work(asked));
    });
    for (const payload of after) yield* put(work(payload));
  });
  await vi.advanceTimersByTimeAsync(end - 1);
  expect(outcome).toBeUndefined();
  await vi.advanceTimersByTimeAsync(1);
  expect(outcome).toBe(expected);
});

it('does not wait if no workflow takes the action', () => {
  let outcome: boolean | undefined;
  startStore(function* () {
    outcome = yield* call(outcomeOf, work({ time: 20 }));
  });
  expect(outcome).toBe(false);
});
