import type { UnknownAction } from '@reduxjs/toolkit';
import { call, delay, put, race, type SagaGenerator } from 'typed-redux-saga';

/** What never answers is waited for no longer than a call is. */
const longestWait = 60_000;

/** The workers under way, by the type of the action that each has taken. */
const underWay = new Map<string, Promise<boolean>>();

/**
 * Starts another workflow and waits for its end. True when it has done its work: false when it has failed, takes too
 * long, or when nobody takes the action. One that was under way already, or overtakes this one, counts as well.
 *
 *   if (yield* call(outcomeOf, actions.user.refreshClientSettings())) …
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

/** The worker, for whose end others can wait with `outcomeOf`. It gives back whether it has done its work. */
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
