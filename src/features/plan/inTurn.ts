import { call, type SagaGenerator } from 'typed-redux-saga';

let last: Promise<unknown> = Promise.resolve();

/**
 * Changes of the plan are sent one after the other, in the order in which they were asked for. Sent side by side,
 * the server could keep one of them and the phone another.
 */
export function* inTurn<Result>(change: () => SagaGenerator<Result>): SagaGenerator<Result> {
  const before = last;
  let leave = () => {};
  const end = new Promise<void>((resolve) => {
    leave = resolve;
  });
  last = Promise.all([before, end]);
  try {
    yield* call(() => before);
    return yield* change();
  } finally {
    leave();
  }
}
