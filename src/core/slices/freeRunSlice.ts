import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import { now } from '@zuroruride/ru-duzav/time';
import { addSeconds } from 'date-fns';
import { FREE_RUN_SPRINT_ID } from '@/constants/run';
import { ActivityTypes } from '@/constants/workout';
import { createSelector } from '@/core/createSelector';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';
import type { PlanDay } from '@/records/plan';
import type { FreeRunBackgroundState, Split } from '@/records/run';
import { isWorkoutDone } from '@/utils/plan/isWorkoutDone';
import { getCurrentSplitMetrics } from '@/utils/run/getCurrentSplitMetrics';
import { getElapsed } from '@/utils/run/getElapsed';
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
  /**
   * What the run's clock showed when it was last read, in seconds. It isn't rounded: otherwise the clock would lose up
   * to a second each time that somebody takes the phone out.
   */
  time: number;
  /** The finished ones. */
  splits: Split[];
  /** What the clock showed when it last began to run, and when that was. Absent while the clock stands still. */
  backgroundState?: FreeRunBackgroundState;
  /** When the clock was last read before it stopped, as ISO 8601 text. */
  stoppedAt?: string;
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
    /** The run itself begins after the count-in. */
    start: (state) => (state.started && state.alive ? state : { ...initialState, alive: true }),
    setStarted(state, { payload }: PayloadAction<boolean>) {
      stopClock(state);
      state.started = payload;
      if (!payload) return;
      state.paused = false;
      state.alive = true;
      startClock(state);
    },
    setPaused(state, { payload }: PayloadAction<boolean>) {
      stopClock(state);
      state.paused = payload;
      if (!payload && isRunning(state)) startClock(state);
    },
    setLocked(state, { payload }: PayloadAction<boolean>) {
      state.locked = payload;
    },
    /**
     * Reads the clock. At least `least` milliseconds have passed since the last time, even if the phone's clock was set
     * back. This comes every second, so it isn't passed on to the workflows.
     */
    incrementTimer: {
      prepare: (least = 0) => ({ payload: least }),
      reducer: (state, { payload }: PayloadAction<number>) => readClock(state, undefined, payload),
    },
    setTime(state, { payload }: PayloadAction<number>) {
      state.time = payload;
      if (state.backgroundState) startClock(state);
    },
    addSplit(state, { payload }: PayloadAction<Split>) {
      state.splits.push(payload);
    },
    /**
     * Takes the moment, as ISO 8601 text, up to which an interrupted run has gone on. When nobody knows it, its clock
     * stays as it was last read.
     */
    handleBackgroundState(state, { payload }: PayloadAction<string | undefined>) {
      stopClock(state, payload ?? getLastReading(state));
    },
    recover(state) {
      state.paused = false;
    },
    /** Dispatches the given action if today's plan allows a free run. */
    checkIfFreeRunAvailable: carries<UnknownAction>(),
    tryStop: unchanged,
    afterSavedRun: {
      /** The id is that of the saved run, which can stand for the workout of the day on which it ended. */
      prepare: (totalTime: number, convertWorkoutId?: number, day?: string) => ({
        payload: { totalTime, convertWorkoutId, day },
      }),
      reducer: unchanged,
    },
    clear: () => initialState,
  },
});

export const freeRunConfig: PersistConfig<FreeRunState> = { key: 'freeRun', blacklist: ['locked', 'alive'] };

const startClock = (state: FreeRunState, stamp = now().toISOString()) => {
  state.backgroundState = { currentTime: state.time, stamp };
};

function readClock(state: FreeRunState, moment = now().toISOString(), least = 0) {
  if (!state.backgroundState) return;
  const { currentTime, stamp } = state.backgroundState;
  const time = currentTime + getElapsed(stamp, moment) / 1000;
  const earliest = state.time + least / 1000;
  state.time = Math.max(time, earliest);
  // The phone's own clock may be set back in the middle of a run.
  if (time < earliest || moment < stamp) startClock(state, moment);
}

function stopClock(state: FreeRunState, moment?: string) {
  readClock(state, moment);
  state.stoppedAt = getLastReading(state);
  state.backgroundState = undefined;
}

const getLastReading = ({ backgroundState: clock, time, stoppedAt }: FreeRunState) =>
  clock ? addSeconds(clock.stamp, time - clock.currentTime).toISOString() : stoppedAt;

const isRunning = ({ started, alive, paused }: FreeRunState) => started && alive && !paused;

/** Metres. */
const shortestSplit = 20;

/** An add-on workout is no run, so a free run can't replace it. */
const isOpenRun = (day: PlanDay | undefined, firstRunCompleted: boolean) =>
  firstRunCompleted &&
  day !== undefined &&
  !isWorkoutDone(day) &&
  day.activityType !== ActivityTypes.WORKOUT_UPSELL;

interface WithFreeRun {
  freeRun: FreeRunState;
}

/** Also true for a run that was interrupted. */
const hasStarted = ({ freeRun }: WithFreeRun) => freeRun.started;
/** False for a run that was interrupted, until it has been counted in again. */
const isStarted = ({ freeRun }: WithFreeRun) => freeRun.started && freeRun.alive;
const getTime = ({ freeRun }: WithFreeRun) => Math.floor(freeRun.time);
const getSplits = ({ freeRun }: WithFreeRun) => freeRun.splits;

export const freeRunSelectors = {
  isPaused: ({ freeRun }: WithFreeRun) => freeRun.paused,
  isStarted,
  hasStarted,
  /** Started and not paused: the clock goes. */
  isRunning: ({ freeRun }: WithFreeRun) => isRunning(freeRun),
  isLocked: ({ freeRun }: WithFreeRun) => freeRun.locked,
  /** Whole seconds. */
  getTime,
  /** How long the clock, as last read, still shows the same second. */
  getMillisecondsLeft: ({ freeRun }: WithFreeRun) => 1000 - Math.floor((freeRun.time % 1) * 1000),
  /** When the clock of an interrupted run was last read. */
  getLastReading: ({ freeRun }: WithFreeRun) => getLastReading(freeRun),
  getSplits,
  /**
   * The finished splits and the one under way; null on a treadmill, which has none. The few steps after a finished
   * split, until somebody has pressed Stop, are no split: they would seem very slow.
   */
  collectSplits: createSelector(
    [userSelectors.getUseTreadmill, getSplits, getTime, locationSelectors.getCurrentTrackablesMetrics],
    (useTreadmill, splits, time, metrics) => {
      if (useTreadmill) return null;
      const last = getCurrentSplitMetrics(splits, metrics, time);
      return splits.length > 0 && last.distance < shortestSplit ? splits : [...splits, last];
    },
  ),
  /** The app was killed in mid-run. On a treadmill no part of it was tracked. */
  needsRecovery: createSelector(
    [hasStarted, locationSelectors.getCurrentTrackable, userSelectors.getUseTreadmill],
    (started, trackable, useTreadmill) => started && (useTreadmill || trackable?.id === FREE_RUN_SPRINT_ID),
  ),
  canCompleteTodaysWorkout: createSelector(
    [workoutsPlanSelectors.getTodaysWorkout, userSelectors.isFirstRunCompleted],
    isOpenRun,
  ),
  /** Takes the date of an earlier day, "yyyy-MM-dd". */
  canCompleteWorkoutOf: (date: string) =>
    createSelector([workoutsPlanSelectors.getWorkoutOf(date), userSelectors.isFirstRunCompleted], isOpenRun),
};
