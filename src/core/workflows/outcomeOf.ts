import type { UnknownAction } from '@reduxjs/toolkit';
import { call, delay, put, race, type SagaGenerator } from 'typed-redux-saga';

/** Milliseconds. A request to the server is given up after the same time. */
const longestWait = 60_000;

/** The workers that are running, by the type of the action that each of them has taken. */
const underWay = new Map<string, Promise<boolean>>();

/**
 * Dispatches an action, and waits until the workflow that takes it has ended. True if that has done its work. False if
 * it has failed, or takes longer than a minute, or if no workflow takes the action. If the workflow is already running
 * because of an earlier action, or is started again by a later one, this waits for the end of that one.
 *
 *   if (yield* call(outcomeOf, actions.streaks.refreshStreaks())) …
 *
 * The worker that takes the action has to be wrapped in `withOutcome`.
 */
export function* outcomeOf(action: UnknownAction): SagaGenerator<boolean> {
  yield* put(action);
  const { isDone } = yield* race({ isDone: call(waitForEnd, action.type), isTooLate: delay(longestWait) });
  return isDone ?? false;
}

function* waitForEnd(type: string): SagaGenerator<boolean> {
  let isDone = false;
  for (let end = underWay.get(type); end; end = underWay.get(type)) isDone = yield* call(() => end);
  return isDone;
}

/**
 * Wraps a worker, so that others can wait for its end with `outcomeOf`. The worker returns whether it has done its
 * work.
 */
export const withOutcome = <Action extends UnknownAction>(
  worker: (action: Action) => SagaGenerator<boolean>,
) =>
  function* (action: Action): SagaGenerator<void> {
    let tell: (isDone: boolean) => void = () => {};
    const end = new Promise<boolean>((resolve) => {
      tell = resolve;
    });
    underWay.set(action.type, end);
    let isDone = false;
    try {
      isDone = yield* call(worker, action);
    } finally {
      if (underWay.get(action.type) === end) underWay.delete(action.type);
      tell(isDone);
    }
  };
