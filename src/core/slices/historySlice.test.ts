import { expect, it } from 'vitest';
import type { HistoryWorkoutItem } from '@/records/history';
import { HistorySlice } from './historySlice';

const { addRuns, correctRun, setRuns } = HistorySlice.actions;

/** The lower the id, the newer the run. */
const run = (id: number): HistoryWorkoutItem => ({
  id,
  type: 'freeRun',
  completion_date: new Date(Date.UTC(2024, 5, 0, -id)).toISOString(),
  time_spent: 600,
  pace: 2.5,
  source: 'Tarvo 1.11.12',
});
const ids = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);
const runs = (from: number, to: number) => ids(from, to).map(run);
const twin = { ...run(11), completion_date: run(10).completion_date };
const threePages = [setRuns(runs(1, 10)), addRuns(runs(11, 20)), addRuns(runs(21, 30))];

it.each([
  ['a full page leads to the next', [addRuns(runs(1, 10))], ids(1, 10), 2],
  ['a page that repeats runs adds the new ones', [setRuns(runs(1, 10)), addRuns(runs(8, 17))], ids(1, 17), 2],
  ['a page cut short is asked for again', [setRuns(runs(1, 10)), addRuns(runs(11, 14))], ids(1, 14), 1],
  ['a page that holds a run twice adds it once', [addRuns([run(1), run(1)])], [1], 1],
  ['a refresh keeps the pages below', [...threePages, setRuns(runs(1, 10))], ids(1, 30), 3],
  ['a refresh brings new runs', [...threePages, setRuns(runs(-1, 8))], ids(-1, 30), 3],
  [
    'a refresh without a run that is gone moves all pages up',
    [...threePages, setRuns([...runs(1, 4), ...runs(6, 11)])],
    [...ids(1, 4), ...ids(6, 30)],
    2,
  ],
  [
    'a refresh loses none of two runs of the same second',
    [setRuns(runs(1, 10)), addRuns([twin, ...runs(12, 20)]), setRuns([...runs(1, 9), twin])],
    [...ids(1, 9), 11, 10, ...ids(12, 20)],
    2,
  ],
  ['a refresh that leaves a gap starts over', [...threePages, setRuns(runs(-20, -11))], ids(-20, -11), 1],
  ['a refresh with all runs leaves no others', [...threePages, setRuns(runs(1, 3))], ids(1, 3), 1],
  [
    'what can’t be shown costs itself alone',
    [
      setRuns([run(1), ...JSON.parse('[null, { "id": 11, "completion_date": 7 }]')]),
      addRuns([{ ...run(9), completion_date: 'soon' }, ...runs(2, 10)]),
    ],
    ids(1, 10),
    2,
  ],
  ['a run without a date stays', [setRuns([{ ...run(1), completion_date: undefined }])], [1], 1],
  ['a refresh without runs empties the list', [addRuns(runs(1, 10)), setRuns()], [], 1],
])('%s', (_rule, actions, shown, page) => {
  const state = actions.reduce(HistorySlice.reducer, HistorySlice.getInitialState());
  expect(state.workouts.map(({ id }) => id)).toEqual(shown);
  expect(state.page).toBe(page);
});

it('the first refresh of a start gives the stored list up, and a correction reaches every page', () => {
  const left = threePages.reduce(HistorySlice.reducer, HistorySlice.getInitialState());
  const started = HistorySlice.reducer({ ...left, isFresh: false }, setRuns(runs(1, 10)));
  expect(started).toMatchObject({ workouts: runs(1, 10), page: 1, isFresh: true });

  const corrected = HistorySlice.reducer(left, correctRun({ id: 25, distance: 4000 }));
  expect(corrected.workouts[24]).toEqual({ ...run(25), distance: 4000 });
});
