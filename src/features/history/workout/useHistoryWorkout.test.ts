// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { createRequestError } from '@/api/createRequestError';
import { openHook, serve, store, until } from '../../../../test/openHook';
import { useHistoryWorkout } from './useHistoryWorkout';

vi.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

it('shows a past run only when it has been fetched for this screen, and reports once if it can’t be fetched', async () => {
  serve('getHistoryFreeRun', () => ({ id: 7 }));
  const openRun = () => openHook(() => useHistoryWorkout(1, 7, 'freeRun'));
  const first = openRun();
  await until(() => expect(first.current).toEqual([{ runs: [{ id: 7 }] }, false, false]));

  serve('getHistoryFreeRun', () => {
    throw createRequestError('No such run', { responseStatus: 404 });
  });
  const dispatched = vi.spyOn(store, 'dispatch');
  const second = openRun();
  expect(second.current).toEqual([undefined, false, false]);
  await until(() => expect(dispatched).toHaveBeenCalled());
  expect(dispatched.mock.calls).toMatchObject([
    [{ type: 'ui/handleError', payload: { fallback_message: 'unexpected_history_single' } }],
  ]);
  expect(second.current).toEqual([undefined, false, true]);

  // The first screen is still open below, and keeps what it shows.
  expect(first.current[0]).toEqual({ runs: [{ id: 7 }] });
});

it.each([
  ['the server answers with a refusal', 'trainingPlan', { success: false }],
  ['the server answers with nothing', 'trainingPlan', null],
  ['the server answers with a workout without its runs', 'trainingPlan', { time_spent: 600 }],
  ['the run has no id', 'freeRun', null],
] as const)('reports a failure in the person’s language if %s', async (_, type, reply) => {
  serve('getHistoryWorkout', () => reply);
  const dispatched = vi.spyOn(store, 'dispatch');
  const screen = openHook(() => useHistoryWorkout(2, undefined, type));
  await until(() => expect(dispatched).toHaveBeenCalled());
  const error = { overrideMessageWithFallback: true };
  expect(dispatched.mock.calls).toMatchObject([
    [{ type: 'ui/handleError', payload: { error, fallback_message: 'unexpected_history_single' } }],
  ]);
  expect(screen.current).toEqual([undefined, false, true]);
});
