import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { now } from '@zuroruride/ru-duzav/time';
import { addSeconds } from 'date-fns';
import { GrowthbookFeatureKeys } from '@/constants/features';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { ActivityTypes, type RunTypes, type WorkoutDevices, WorkoutSources } from '@/constants/workout';
import { createSelector } from '@/core/createSelector';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';
import type { PlanDay, WorkoutExercise } from '@/records/plan';
import type { RawMetrics, Trackable } from '@/records/run';
import type {
  CurrentWorkout,
  CurrentWorkoutSection,
  WorkoutBackgroundState,
  WorkoutRestrictions,
  WorkoutResult,
  WorkoutStage,
} from '@/records/workout';
import { cutStep, type Step } from '@/utils/run/cutStep';
import { experimentsSelectors } from './experimentsSlice';
import { networkSelectors } from './networkSlice';
import { uiSelectors } from './uiSlice';

/** The workout under way. Its clock and all times on it are whole seconds. */
export interface WorkoutsState {
  currentWorkout: CurrentWorkout | null;
  currentWorkoutStage: WorkoutStage;
  currentWorkoutTime: number;
  /** When the clock came to that time, as ISO 8601 text. It can be days before somebody ends a paused workout. */
  lastReading?: string;
  /** One result for each measured exercise, in the order in which they ended. */
  workoutResults: WorkoutResult[];
  paused: boolean;
  /** True if it was paused because nobody has ticked off the exercise. */
  isForgotten?: boolean;
  /** False during the count-in and between two sections. */
  started: boolean;
  /** True once the workout is being finished. From then on, no other exercise can begin. */
  ended: boolean;
  /** The short break before an exercise, in which the clock stands. */
  transitioning: boolean;
  /** Cues that are spoken once the clock runs. */
  waitingAudio?: string[];
  currentExerciseStartTime?: number;
  currentExerciseEndTime?: number;
  backgroundState?: WorkoutBackgroundState;
  /** The background state as versions before 1.10.2 stored it. */
  pauseState?: WorkoutBackgroundState;
  restrictions: WorkoutRestrictions;
}

interface ActivityStarted {
  activityType: ActivityTypes;
  workout?: PlanDay;
  cameFrom?: WorkoutSources;
  wantsWarmup?: boolean;
  wantsCooldown?: boolean;
}

interface ActivityFinished {
  eventType: 'Activity_Saved' | 'Activity_Cancelled';
  activityType: ActivityTypes;
  device?: WorkoutDevices;
  workout?: CurrentWorkoutSection[];
  runId?: number;
  /** The figures of the activity. If it is left out, those of the run on the summary count. */
  result?: { totalTime?: number; effort?: number; runType?: RunTypes; raw?: Partial<RawMetrics> };
}

const firstStage: WorkoutStage = { index: 0, section: 0 };

const initialState: WorkoutsState = {
  currentWorkout: null,
  currentWorkoutStage: firstStage,
  currentWorkoutTime: 0,
  workoutResults: [],
  paused: false,
  started: false,
  ended: false,
  transitioning: false,
  restrictions: { isLowPowerMode: false, isBatteryOptimised: false },
};

export const WorkoutsSlice = createSlice({
  name: 'workouts',
  initialState,
  reducers: {
    openWorkout: {
      prepare: (
        data: PlanDay | undefined,
        cameFrom: WorkoutSources = WorkoutSources.TODAY,
        wantsWarmup?: boolean,
        wantsCooldown?: boolean,
      ) => ({ payload: { data, wantsWarmup, wantsCooldown, cameFrom } }),
      reducer: unchanged,
    },
    /** Takes the person back to a run that was interrupted, or that isn't saved yet. */
    resumeUnfinished: unchanged,
    /** The app may have been closed while the workout was ending. Then the workout goes on, and ends again. */
    recover(state) {
      state.ended = false;
      if (state.currentWorkout) state.currentWorkout.isCompleted = false;
    },
    startWorkout(state) {
      state.paused = false;
      state.isForgotten = false;
      state.started = true;
      state.transitioning = true;
    },
    setCurrentWorkout: {
      prepare: (workout: CurrentWorkout, preserveStage = false) => ({ payload: { workout, preserveStage } }),
      reducer(state, { payload }: PayloadAction<{ workout: CurrentWorkout; preserveStage: boolean }>) {
        state.currentWorkout = payload.workout;
        if (!payload.preserveStage) state.currentWorkoutStage = firstStage;
      },
    },

    setWorkoutStage: {
      prepare: (index: number, section: number, endTime?: number) => ({
        payload: { index, section, endTime },
      }),
      reducer(state, { payload }: PayloadAction<WorkoutStage & { endTime?: number }>) {
        state.currentExerciseEndTime = payload.endTime;
        state.currentExerciseStartTime = state.currentWorkoutTime;
        state.currentWorkoutStage = { index: payload.index, section: payload.section };
      },
    },
    tryToSetWorkoutStage: {
      /** `event` is the name under which analytics counts this change. */
      prepare: (index: number, section: number, event?: string, endTime?: number) => ({
        payload: { index, section, event, endTime },
      }),
      reducer: unchanged,
    },
    /** True if the exercise was measured, and its time or distance is done. */
    goToNextExercise: carries<boolean | undefined>(),
    /** True if the app was closed in the middle of this exercise, and the workout goes on now. */
    onNewExercise: carries<boolean | undefined>(),
    prepareNextExercise: unchanged,
    insertExerciseToWorkout(
      state,
      { payload }: PayloadAction<WorkoutStage & { excersise: WorkoutExercise }>,
    ) {
      state.currentWorkout?.workout[payload.section]?.data.splice(payload.index, 0, payload.excersise);
    },

    setStarted(state, { payload }: PayloadAction<boolean>) {
      state.started = payload;
    },
    setPaused(state, { payload }: PayloadAction<boolean>) {
      state.paused = payload;
      if (payload) state.transitioning = false;
      else state.isForgotten = false;
    },
    setForgotten(state) {
      state.isForgotten = true;
    },
    setTransitioning(state, { payload }: PayloadAction<boolean>) {
      state.transitioning = payload;
    },
    lifecycleEvent: unchanged,
    /** The timer may tick once more when the workout has just been stopped. That second doesn't count. */
    incrementTimer(state) {
      const { started, paused, transitioning, ended } = state;
      if (!started || paused || transitioning || ended) return;
      state.currentWorkoutTime += 1;
      state.lastReading = now().toISOString();
    },
    setTimerValue: {
      prepare: (time: number, recalculate?: boolean) => ({ payload: { time, recalculate } }),
      reducer(state, { payload: { time } }: PayloadAction<{ time: number; recalculate?: boolean }>) {
        const { currentWorkoutTime: currentTime, lastReading: stamp } = state;
        const known = state.backgroundState ?? { currentTime, stamp };
        if (known.stamp) state.lastReading = addSeconds(known.stamp, time - known.currentTime).toISOString();
        state.currentWorkoutTime = time;
      },
    },
    setCurrentExerciseEndTime(state, { payload }: PayloadAction<number | undefined>) {
      state.currentExerciseEndTime = payload;
    },
    setCurrentExerciseStartTime(state, { payload }: PayloadAction<number | undefined>) {
      state.currentExerciseStartTime = payload;
    },
    setWaitingAudio(state, { payload }: PayloadAction<string[] | undefined>) {
      state.waitingAudio = payload;
    },

    setBackgroundState(state, { payload }: PayloadAction<WorkoutBackgroundState | undefined>) {
      state.backgroundState = payload;
    },
    recalculateBackgroundState: {
      prepare: (time: number) => ({ payload: { time } }),
      reducer: unchanged,
    },
    /**
     * Brings the clock and the exercise to where they have to be at this moment (an ISO 8601 text). Needed when the app
     * comes back from the background.
     */
    handleBackgroundState: carries<string>(),
    clearBackgroundState: unchanged,
    deprecated_clearPauseState(state) {
      state.pauseState = undefined;
    },

    finishWorkout: {
      /** With `withSprintFinish`, what has been run of the current exercise is saved, too. */
      prepare: (canceled = false, goHome = true, withSprintFinish = true) => ({
        payload: { canceled, withSprintFinish, goHome },
      }),
      reducer(state) {
        state.ended = true;
      },
    },
    completeWorkout(state) {
      if (state.currentWorkout) state.currentWorkout.isCompleted = true;
      state.currentExerciseEndTime = undefined;
    },
    saveTrackableResult: carries<Trackable | undefined>(),
    addWorkoutResults(state, { payload }: PayloadAction<WorkoutResult>) {
      state.workoutResults.push(payload);
    },
    /**
     * For a step (the way between two points) that was reported after its exercises had ended. Each of them gets its
     * part of it.
     */
    addLateStep(state, { payload }: PayloadAction<Step>) {
      let rest = payload;
      const lastEnd = state.workoutResults.at(-1)?.endedAt ?? '';
      for (const result of state.workoutResults) {
        // If a result seems to have ended after the last one, the phone's clock has been set back since. Its time is
        // useless, so it gets nothing.
        const part = result.endedAt && result.endedAt <= lastEnd ? cutStep(rest, result.endedAt) : undefined;
        if (!part) continue;
        if (part.to > result.times.end) result.times.end = part.to;
        result.distance += part.distance;
        result.avgSpeed = result.distance / result.trackingTime;
        rest = { ...rest, from: part.to, distance: rest.distance - part.distance };
      }
    },
    clearWorkoutsState: ({ restrictions }) => ({ ...initialState, restrictions }),

    handleActivityOpenedEvent: carries<{ activityType: ActivityTypes }>(),
    handleActivityStartedEvent: carries<ActivityStarted>(),
    handleActivityFinishedEvent: carries<ActivityFinished>(),

    setIsLowPowerMode(state, { payload }: PayloadAction<boolean>) {
      state.restrictions.isLowPowerMode = payload;
    },
    setIsBatteryOptimised(state, { payload }: PayloadAction<boolean>) {
      state.restrictions.isBatteryOptimised = payload;
    },
  },
});

export const workoutsConfig: PersistConfig<WorkoutsState> = {
  key: 'workouts',
  blacklist: ['paused', 'started', 'transitioning'],
};

interface WithWorkouts {
  workouts: WorkoutsState;
}

const getCurrentWorkout = ({ workouts }: WithWorkouts) => workouts.currentWorkout;
const getCurrentWorkoutStage = ({ workouts }: WithWorkouts) => workouts.currentWorkoutStage;
const getCurrentWorkoutTime = ({ workouts }: WithWorkouts) => workouts.currentWorkoutTime;
const getCurrentExerciseStartTime = ({ workouts }: WithWorkouts) => workouts.currentExerciseStartTime;
const getPaused = ({ workouts }: WithWorkouts) => workouts.paused;
const getStarted = ({ workouts }: WithWorkouts) => workouts.started;
const getTransitioning = ({ workouts }: WithWorkouts) => workouts.transitioning;
const getWorkoutRestrictions = ({ workouts }: WithWorkouts) => workouts.restrictions;

const getExercise = (section: number, index: number) => (state: WithWorkouts) =>
  getCurrentWorkout(state)?.workout[section]?.data[index];

/** The clock stands still while `stopped` is true. */
const getWorkoutStatus = createSelector(
  [getPaused, getStarted, getTransitioning],
  (paused, started, transitioning) => ({
    paused,
    started,
    transitioning,
    stopped: paused || !started || transitioning,
  }),
);
const statusOfNoWorkout = Object.freeze({
  paused: false,
  started: false,
  transitioning: true,
  stopped: true,
});

const isBatteryHintDismissed = uiSelectors.getIntroduced(IntroducedKeys.BATTERY_DISMISSED);
const isBatteryOptimisationIgnored = experimentsSelectors.getFeature(
  GrowthbookFeatureKeys.DISABLED_BATTERY_OPTIMISATION,
);

export const workoutsSelectors = {
  getCurrentWorkout,
  isAddOn: (state: WithWorkouts) => getCurrentWorkout(state)?.activityType === ActivityTypes.WORKOUT_UPSELL,
  isWorkoutEnded: ({ workouts }: WithWorkouts) => workouts.ended,
  getWorkoutResults: ({ workouts }: WithWorkouts) => workouts.workoutResults,
  getCurrentWorkoutStage,
  getCurrentWorkoutTime,
  getLastReading: ({ workouts }: WithWorkouts) => workouts.lastReading,
  isForgotten: ({ workouts }: WithWorkouts) => workouts.isForgotten,
  getCurrentWorkoutTimeIf: (isWanted: boolean) => (state: WithWorkouts) =>
    isWanted ? getCurrentWorkoutTime(state) : 0,
  getWaitingAudio: ({ workouts }: WithWorkouts) => workouts.waitingAudio,
  getPaused,
  getStarted,
  getTransitioning,
  getWorkoutStatus,
  getWorkoutStatusIf: (isWanted: boolean) => (state: WithWorkouts) =>
    isWanted ? getWorkoutStatus(state) : statusOfNoWorkout,
  getCurrentExerciseEndTime: ({ workouts }: WithWorkouts) => workouts.currentExerciseEndTime,
  getCurrentExerciseStartTime,
  getCurrentWorkoutStartTimeIf: (isWanted: boolean) => (state: WithWorkouts) =>
    isWanted ? getCurrentExerciseStartTime(state) : 0,
  getCurrentExercise: (state: WithWorkouts) => {
    const { section, index } = getCurrentWorkoutStage(state);
    return getExercise(section, index)(state);
  },
  getExercise,
  getBackgroundState: ({ workouts }: WithWorkouts) => workouts.backgroundState,
  deprecated_getPauseState: ({ workouts }: WithWorkouts) => workouts.pauseState,

  getRestrictions: createSelector(
    [getWorkoutRestrictions, networkSelectors.getNetworkStatus],
    (restrictions, isConnected) => ({ ...restrictions, isConnected }),
  ),
  /**
   * Whether the phone may slow the app down. Low power mode always counts. Battery optimisation doesn't if the runner
   * has dismissed the hint about it.
   */
  isWorkoutRestricted: createSelector(
    [getWorkoutRestrictions, isBatteryHintDismissed, isBatteryOptimisationIgnored],
    ({ isLowPowerMode, isBatteryOptimised }, isDismissed, isIgnored) =>
      isLowPowerMode || (isBatteryOptimised && !isDismissed && !isIgnored),
  ),
  /**
   * The last measured run, after which an additional run can be added. Both numbers are −1 in a workout without
   * running.
   */
  getLastRunExercise: createSelector([getCurrentWorkout], (workout): WorkoutStage => {
    const sections = workout?.workout ?? [];
    const section = sections.findLastIndex(({ data }) => data.some(isMeasuredRun));
    const data = sections[section]?.data ?? [];
    const lastRun = data.findLast(isMeasuredRun);
    return { index: data.findLastIndex(({ id }) => id === lastRun?.id), section };
  }),
};

const isMeasuredRun = ({ needsLocation, unlimited, video }: WorkoutExercise) =>
  Boolean(needsLocation) && !unlimited && !video;
