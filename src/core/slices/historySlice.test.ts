import { expect, it } from 'vitest';
import type { HistoryWorkoutItem } from '@/records/history';
import { HistorySlice } from './historySlice';

const { addRuns, setRuns } = HistorySlice.actions;

const run = (id: number): HistoryWorkoutItem => ({
  id,
  type: 'freeRun',
  completion_date: '2024-05-01T10:00:00Z',
  time_spent: 600,
  pace: 2.5,
  source: 'Tarvo 1.11.12',
});
const runs = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => run(from + index));

it.each([
  ['a full page leads to the next', [addRuns(runs(1, 10))], 10, 2],
  ['a page that repeats runs adds the new ones', [setRuns(runs(1, 10)), addRuns(runs(8, 17))], 17, 2],
  ['a page cut short is asked for again', [setRuns(runs(1, 10)), addRuns(runs(11, 14))], 14, 1],
  ['a page that holds a run twice adds it once', [addRuns([run(1), run(1)])], 1, 1],
  ['a refresh starts over', [addRuns(runs(1, 10)), setRuns(runs(1, 3))], 3, 1],
  [
    'what can’t be shown costs itself alone',
    [
      setRuns([run(1), JSON.parse('null')]),
      addRuns([{ ...run(9), completion_date: 'soon' }, ...runs(2, 10)]),
    ],
    10,
    2,
  ],
  ['a run without a date stays', [setRuns([{ ...run(1), completion_date: undefined }])], 1, 1],
  ['a refresh without runs empties the list', [addRuns(runs(1, 10)), setRuns()], 0, 1],
])('%s', (_rule, actions, count, page) => {
  const state = actions.reduce(HistorySlice.reducer, HistorySlice.getInitialState());
  expect(state.workouts.map(({ id }) => id)).toEqual(runs(1, count).map(({ id }) => id));
  expect(state.page).toBe(page);
});
