import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import { FREE_RUN_SPRINT_ID } from '@/constants/run';
import { ActivityTypes } from '@/constants/workout';
import { createSelector } from '@/core/createSelector';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import type { FreeRunBackgroundState, Split } from '@/records/run';
import { isWorkoutDone } from '@/utils/plan/isWorkoutDone';
import { getCurrentSplitMetrics } from '@/utils/run/getCurrentSplitMetrics';
import { locationSelectors } from './locationSlice';
import { userSelectors } from './userSlice';
import { workoutsPlanSelectors } from './workoutsPlanSlice';

export interface FreeRunState {
  /** From the end of the count-in to the end of the run, pauses included. */
  started: boolean;
  paused: boolean;
  /** The run was begun since the app started. */
  alive: boolean;
  /** The screen takes no touches. */
  locked: boolean;
  /** Seconds on the run's clock. */
  time: number;
  /** The finished ones. */
  splits: Split[];
  backgroundState?: FreeRunBackgroundState;
}

const initialState: FreeRunState = {
  started: false,
  paused: false,
  alive: false,
  locked: false,
  time: 0,
  splits: [],
};

export const FreeRunSlice = createSlice({
  name: 'freeRun',
  initialState,
  reducers: {
    start(state) {
      state.time = 0;
      state.backgroundState = undefined;
      state.alive = true;
    },
    setStarted(state, { payload }: PayloadAction<boolean>) {
      state.started = payload;
      if (!payload) return;
      state.paused = false;
      state.alive = true;
    },
    setPaused(state, { payload }: PayloadAction<boolean>) {
      state.paused = payload;
    },
    setLocked(state, { payload }: PayloadAction<boolean>) {
      state.locked = payload;
    },
    incrementTimer(state) {
      state.time += 1;
    },
    setTime(state, { payload }: PayloadAction<number>) {
      state.time = payload;
    },
    addSplit(state, { payload }: PayloadAction<Split>) {
      state.splits.push(payload);
    },
    setBackgroundState(state, { payload }: PayloadAction<FreeRunBackgroundState | undefined>) {
      state.backgroundState = payload;
    },
    /** The moment, as ISO 8601 text, up to which the run has gone on. */
    handleBackgroundState: (_state, _action: PayloadAction<string>) => {},
    recover: unchanged,
    /** Takes what to dispatch when nothing speaks against a free run today. */
    checkIfFreeRunAvailable: (_state, _action: PayloadAction<UnknownAction>) => {},
    tryStop: unchanged,
    stop: unchanged,
    afterSavedRun: {
      /** The id is that of the saved run, which can stand for today's workout. */
      prepare: (totalTime: number, convertWorkoutId?: number) => ({
        payload: { totalTime, convertWorkoutId },
      }),
      reducer: unchanged,
    },
    clear: () => initialState,
  },
});

export const freeRunConfig: PersistConfig<FreeRunState> = { key: 'freeRun', blacklist: ['locked', 'alive'] };

interface WithFreeRun {
  freeRun: FreeRunState;
}

const isStarted = ({ freeRun }: WithFreeRun) => freeRun.started;
const getTime = ({ freeRun }: WithFreeRun) => freeRun.time;
const getSplits = ({ freeRun }: WithFreeRun) => freeRun.splits;

/** Days on which there is nothing that a free run could stand for. */
const restActivities: readonly ActivityTypes[] = [ActivityTypes.ARTICLE, ActivityTypes.WORKOUT_UPSELL];

export const freeRunSelectors = {
  isPaused: ({ freeRun }: WithFreeRun) => freeRun.paused,
  isStarted,
  isLocked: ({ freeRun }: WithFreeRun) => freeRun.locked,
  isAlive: ({ freeRun }: WithFreeRun) => freeRun.alive,
  getTime,
  getTimeIf: (isWanted: boolean) => (state: WithFreeRun) => (isWanted ? getTime(state) : 0),
  getBackgroundState: ({ freeRun }: WithFreeRun) => freeRun.backgroundState,
  getSplits,
  /** The finished splits and the one under way; null on a treadmill, which has none. */
  collectSplits: createSelector(
    [userSelectors.getUseTreadmill, getSplits, getTime, locationSelectors.getCurrentTrackablesMetrics],
    (useTreadmill, splits, time, metrics) =>
      useTreadmill ? null : [...splits, getCurrentSplitMetrics(splits, metrics, time)],
  ),
  /** The app was killed in mid-run. */
  needsRecovery: createSelector(
    [isStarted, locationSelectors.getCurrentTrackable],
    (started, trackable) => started && trackable?.id === FREE_RUN_SPRINT_ID,
  ),
  canCompleteTodaysWorkout: createSelector(
    [workoutsPlanSelectors.getTodaysWorkout, userSelectors.isFirstRunCompleted],
    (day, firstRunCompleted) =>
      firstRunCompleted &&
      day !== undefined &&
      !isWorkoutDone(day) &&
      !restActivities.includes(day.activityType),
  ),
};
