import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { HISTORY_PAGE_SIZE } from '@/constants/workout';
import { createSelector } from '@/core/createSelector';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import type { HistoryWorkoutItem } from '@/records/history';

export interface HistoryState {
  workouts: HistoryWorkoutItem[];
  /** The next page to ask for. The server counts from 0, and a refresh loads page 0. */
  page: number;
  /** Whether the list has been fetched since the app was started. */
  isFresh: boolean;
  /** Whether a run was saved that isn't in the list yet. */
  lacksRun?: boolean;
}

/**
 * Why the list is refreshed. `asked`: somebody wants it, so they are told in any case if that fails. `runSaved`: the
 * server has a new run. That can happen unnoticed, even during the next run, so nobody is told.
 */
export type RefreshCause = 'shown' | 'asked' | 'runSaved';

const initialState: HistoryState = { workouts: [], page: 1, isFresh: false };

/**
 * Whether the history's screens can show this run. The list is stored, so a single broken entry would make them fail at
 * every start. A run may have no date, but not one that can't be read.
 */
const canBeShown = (run: HistoryWorkoutItem | null) =>
  run !== null &&
  (!run.completion_date ||
    (typeof run.completion_date === 'string' && !Number.isNaN(Date.parse(run.completion_date))));

/**
 * The runs of the old list that follow a newly fetched first page. There are none if that page doesn't reach down to
 * the old list: the runs in between would be missing.
 */
function findOlder(workouts: HistoryWorkoutItem[], page: HistoryWorkoutItem[]) {
  const last = page.at(-1);
  if (!workouts.some(({ id }) => id === last?.id)) return [];
  // Runs of the same second may come in another order each time, so the search begins with the first of them.
  const start = workouts.findIndex(
    ({ id, completion_date }) =>
      id === last?.id || (completion_date && completion_date === last?.completion_date),
  );
  const known = new Set(page.map(({ id }) => id));
  return workouts.slice(start).filter(({ id }) => !known.has(id));
}

export const HistorySlice = createSlice({
  name: 'history',
  initialState,
  reducers: {
    fetchHistoryRuns: unchanged,
    refreshHistoryRuns: {
      prepare: (cause: RefreshCause = 'shown') => ({ payload: cause }),
      reducer(state, { payload }: PayloadAction<RefreshCause>) {
        if (payload === 'runSaved') state.lacksRun = true;
      },
    },
    /** A page that is not full is asked for again: it may have grown by then. */
    addRuns(state, { payload }: PayloadAction<HistoryWorkoutItem[]>) {
      if (payload.length === HISTORY_PAGE_SIZE) state.page += 1;
      const known = new Set(state.workouts.map(({ id }) => id));
      for (const run of payload.filter(canBeShown)) {
        if (!known.has(run.id)) state.workouts.push(run);
        known.add(run.id);
      }
    },
    /**
     * Takes over a new first page. The pages below it stay if they were fetched since the app's start, so that nobody
     * loses their place. A list from an earlier start is dropped, or runs that no longer exist would stay in it for
     * ever.
     */
    setRuns(state, { payload }: PayloadAction<HistoryWorkoutItem[] | undefined>) {
      const isWhole = !payload || payload.length < HISTORY_PAGE_SIZE;
      const runs = payload?.filter(canBeShown) ?? [];
      if (state.isFresh && !isWhole) runs.push(...findOlder(state.workouts, runs));
      state.workouts = runs;
      // If some runs were left out, the last page isn't full, and is asked for again.
      state.page = Math.max(1, Math.floor(runs.length / HISTORY_PAGE_SIZE));
      state.isFresh = true;
      state.lacksRun = false;
    },
    /** A run that was corrected, on whichever page it lies. */
    correctRun(
      state,
      { payload }: PayloadAction<Pick<HistoryWorkoutItem, 'id'> & Partial<HistoryWorkoutItem>>,
    ) {
      const run = state.workouts.find(({ id }) => id === payload.id);
      if (run) Object.assign(run, payload);
    },
    clear: () => initialState,
  },
});

/** Without a connection, a start shows what was there the last time. */
export const historyConfig: PersistConfig<HistoryState> = {
  key: 'history',
  blacklist: ['isFresh', 'lacksRun'],
};

interface WithHistory {
  history: HistoryState;
}

const getHistoryWorkouts = ({ history }: WithHistory) => history.workouts;

export const historySelectors = {
  getHistoryWorkouts,
  getLastThreeHistoryWorkouts: createSelector([getHistoryWorkouts], (workouts) => workouts.slice(0, 3)),
  getPage: ({ history }: WithHistory) => history.page,
  /** Whether the list has been fetched since the app's start, and since the last run was saved. */
  isFresh: ({ history }: WithHistory) => history.isFresh && !history.lacksRun,
};
