import { call } from 'typed-redux-saga';
import { expect, it, vi } from 'vitest';
import { startStore } from '../../../test/startStore';
import { followReports } from './followReports';

it('passes on each report until the workflow ends, even if the worker has failed at the one before', () => {
  let report = (_value: number) => {};
  const stopListening = vi.fn();
  const handle = vi.fn((value: number) => {
    if (value === 1) throw new Error('Not this one');
  });
  const listen = (listener: typeof report) => {
    report = listener;
    return stopListening;
  };
  const { kill } = startStore(
    followReports(listen, function* (value) {
      yield* call(handle, value);
    }),
  );
  for (const value of [1, 2, 3]) report(value);
  expect(handle.mock.calls).toEqual([[1], [2], [3]]);
  expect(stopListening).not.toHaveBeenCalled();
  kill();
  expect(stopListening).toHaveBeenCalledOnce();
});
