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
}

const initialState: HistoryState = { workouts: [], page: 1, isFresh: false };

/**
 * The list is stored: one entry that a server got wrong would break its screens at every start. A run without a date is
 * still a run.
 */
const canBeShown = (run: HistoryWorkoutItem | null) =>
  run !== null && !(run.completion_date && Number.isNaN(Date.parse(run.completion_date)));

export const HistorySlice = createSlice({
  name: 'history',
  initialState,
  reducers: {
    fetchHistoryRuns: unchanged,
    refreshHistoryRuns: unchanged,
    /** A page that is not full is asked for again: it may have grown by then. */
    addRuns(state, { payload }: PayloadAction<HistoryWorkoutItem[]>) {
      if (payload.length === HISTORY_PAGE_SIZE) state.page += 1;
      const known = new Set(state.workouts.map(({ id }) => id));
      for (const run of payload.filter(canBeShown)) {
        if (!known.has(run.id)) state.workouts.push(run);
        known.add(run.id);
      }
    },
    setRuns: (_state, { payload }: PayloadAction<HistoryWorkoutItem[] | undefined>) => ({
      workouts: payload?.filter(canBeShown) ?? [],
      page: 1,
      isFresh: true,
    }),
    clear: () => initialState,
  },
});

/** Without a connection, a start shows what was there the last time. */
export const historyConfig: PersistConfig<HistoryState> = { key: 'history', blacklist: ['isFresh'] };

interface WithHistory {
  history: HistoryState;
}

const getHistoryWorkouts = ({ history }: WithHistory) => history.workouts;

export const historySelectors = {
  getHistoryWorkouts,
  getLastThreeHistoryWorkouts: createSelector([getHistoryWorkouts], (workouts) => workouts.slice(0, 3)),
  getPage: ({ history }: WithHistory) => history.page,
  isFresh: ({ history }: WithHistory) => history.isFresh,
};
