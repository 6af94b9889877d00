import { createSlice, freeze, original, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import { now } from '@zuroruride/ru-duzav/time';
import { splitDistances } from '@/constants/run';
import { UnitSystems } from '@/constants/units';
import { createSelector } from '@/core/createSelector';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import type { Split, TarvoLocation, Trackable, TrackableRun } from '@/records/run';
import { deepMerge } from '@/utils/deepMerge';
import { append } from '@/utils/growingList';
import { getElapsed } from '@/utils/run/getElapsed';
import { forgetPace, getDefaultActivePace, letPaceFall, measurePace } from '@/utils/run/livePace';
import { calculateTrackableTimeRemaining } from '@/utils/run/trackableTime';

export interface LocationState {
  trackableRun?: TrackableRun;
  currentTrackable?: Trackable;
  /** The location tracker has been configured since the app started. */
  prepared: boolean;
  /** Where the phone was when `fetchLocation` last asked, for a map for example. It belongs to no run. */
  lastFetchedLocation?: TarvoLocation;
}

/** One point of a run. The distance is the run's new total, the climb what the point adds. */
interface RunLocationUpdate {
  location?: TarvoLocation;
  distance: number;
  elevationGain?: number;
  lastAccurateLocation?: TarvoLocation;
  /** The point before this one turned out to be a place that the phone only remembered. It is taken out of the path. */
  dropsLast?: boolean;
}

const initialState: LocationState = { prepared: false };

export const LocationSlice = createSlice({
  name: 'location',
  initialState,
  reducers: {
    prepareTracking: unchanged,
    setPrepared(state, { payload }: PayloadAction<boolean>) {
      state.prepared = payload;
    },

    startTracking: {
      prepare: (units?: UnitSystems, onDone?: () => void) => ({ payload: { onDone, units } }),
      reducer(state, { payload }: PayloadAction<{ units?: UnitSystems; onDone?: () => void }>) {
        state.trackableRun ??= createTrackableRun(payload.units);
        const run = state.trackableRun;
        forgetPace(run);
        // A run that was interrupted by a restart of the app goes on, even if it was paused. One that is still tracked
        // keeps its pause.
        if (!run.started) run.paused = false;
      },
    },
    pauseTracking(state) {
      const { trackableRun: run, currentTrackable: trackable } = state;
      if (!run) return;
      // Before the first start, and in a pause, no time runs.
      if (run.lastStartDate) {
        const stamp = noteRunning(state);
        endSplitStretch(run, stamp);
        if (trackable) endTrackableStretch(trackable, stamp);
      }
      run.paused = true;
      run.offsetLastLocation = true;
      run.lastAccurateLocation = undefined;
      forgetPace(run);
    },
    resumeTracking({ trackableRun: run }) {
      if (run) forgetPace(run);
    },
    stopTracking: unchanged,

    /** The path grows point by point through `updateTrackableRunLocation` and is never merged. */
    updateTrackableRun(state, { payload }: PayloadAction<Partial<Omit<TrackableRun, 'path'>> | undefined>) {
      const { trackableRun: run, currentTrackable: trackable } = state;
      if (!run || !payload) return;
      if (payload.started || payload.lastStartDate) noteRunning(state);
      if (payload.lastStartDate) endSplitStretch(run, payload.lastStartDate);
      if (run.started && payload.started === false) {
        // The app was killed in mid-run. The time counts until the app last noticed that the run was going on.
        endSplitStretch(run, run.lastUpdateDate);
        if (trackable) endTrackableStretch(trackable, run.lastUpdateDate);
      }
      deepMerge(run, payload);
    },
    /** This comes each second, so `store.ts` doesn't pass it on to the workflows. */
    updateTrackableRunLocation(state, { payload }: PayloadAction<RunLocationUpdate | undefined>) {
      const run = state.trackableRun;
      if (!run || !payload) return;
      const { location, distance, elevationGain, lastAccurateLocation, dropsLast } = payload;
      const stamp = noteRunning(state);
      if (!location) return;
      let path = original(run.path) ?? [];
      if (dropsLast) path = path.filter((point) => point !== original(run.lastAccurateLocation));
      if (lastAccurateLocation) {
        measurePace(run, lastAccurateLocation, distance - run.distance, stamp);
        run.lastAccurateLocation = lastAccurateLocation;
        run.offsetLastLocation = false;
      } else letPaceFall(run, stamp);
      // With `run.path.push(location)`, the store would copy thousands of points twice each second, and then look
      // through them all.
      run.path = freeze(append(path, location));
      run.lastLocation = location;
      run.distance = distance;
      if (elevationGain) run.elevationGain += elevationGain;
    },
    /** Dispatched by the clock of a run: while no points come, the pace falls. */
    updateActivePace(state) {
      const stamp = noteRunning(state);
      if (state.trackableRun) letPaceFall(state.trackableRun, stamp);
    },
    /** Splits are saved in whole seconds. What is left of the last second counts for the next split. */
    registerSplit(state, { payload }: PayloadAction<Split>) {
      const run = state.trackableRun;
      if (!run) return;
      const stamp = noteRunning(state);
      endSplitStretch(run, stamp);
      run.splits.currentSplit += 1;
      run.splits.currentDuration -= payload.duration;
      run.lastStartDate = stamp;
    },

    tryCreateTrackable: {
      /** With recovery, a trackable of the same id goes on instead of being replaced. */
      prepare: (trackable: Trackable, withRecovery?: boolean) => ({ payload: { trackable, withRecovery } }),
      reducer: unchanged,
    },
    createTrackable(state, { payload }: PayloadAction<Trackable>) {
      if (state.currentTrackable) noteRunning(state);
      state.currentTrackable = payload;
    },
    startTrackable: unchanged,
    updateTrackable({ currentTrackable: trackable }, { payload }: PayloadAction<Partial<Trackable>>) {
      if (!trackable) return;
      if (payload.lastStartDate) endTrackableStretch(trackable, payload.lastStartDate);
      deepMerge(trackable, payload);
    },
    completeTrackable(
      state,
      /** The payload is an action that is dispatched once the trackable's result is saved. */
      _action: PayloadAction<UnknownAction | undefined>,
    ) {
      const { trackableRun: run, currentTrackable: trackable } = state;
      if (!run || !trackable) return;
      trackable.endDate = noteRunning(state);
      trackable.endDistance = run.distance;
      trackable.endElevationGain = run.elevationGain;
    },
    clearTrackable(state, { payload: clearRun }: PayloadAction<boolean | undefined>) {
      state.currentTrackable = undefined;
      if (clearRun) state.trackableRun = undefined;
    },

    fetchLocation: unchanged,
    setFetchedLocation(state, { payload }: PayloadAction<TarvoLocation>) {
      state.lastFetchedLocation = payload;
    },
    clear: () => initialState,
  },
});

export const locationConfig: PersistConfig<LocationState> = {
  key: 'location',
  whitelist: ['trackableRun', 'currentTrackable'],
};

interface WithLocation {
  location: LocationState;
}

const noRun: Partial<TrackableRun> = Object.freeze({});
const noMetrics = Object.freeze({ distance: 0, activePaceMS: 0, elevationGain: 0 });

const getTrackableRun = ({ location }: WithLocation) => location.trackableRun;
const getCurrentTrackable = ({ location }: WithLocation) => location.currentTrackable;

/** The distance and the climb since the current trackable began, and the live pace. */
const getCurrentTrackablesMetrics = createSelector(
  [
    (state: WithLocation) => getTrackableRun(state)?.distance,
    (state: WithLocation) => getTrackableRun(state)?.activePace.paceMS,
    (state: WithLocation) => getTrackableRun(state)?.elevationGain,
    (state: WithLocation) => getCurrentTrackable(state)?.startDistance,
    (state: WithLocation) => getCurrentTrackable(state)?.startElevationGain,
  ],
  (distance, paceMS, elevationGain, startDistance, startElevationGain) => ({
    distance: distance === undefined || startDistance === undefined ? 0 : Math.abs(distance - startDistance),
    activePaceMS: paceMS || 0,
    elevationGain:
      elevationGain === undefined || startElevationGain === undefined
        ? 0
        : elevationGain - startElevationGain,
  }),
);

export const locationSelectors = {
  getTrackableRun,
  getTrackableRunIf: (isWanted: boolean) => (state: WithLocation) =>
    (isWanted && getTrackableRun(state)) || noRun,
  getCurrentTrackable,
  getCurrentTrackablesMetrics,
  getCurrentTrackablesMetricsIf: (isWanted: boolean) => (state: WithLocation) =>
    isWanted ? getCurrentTrackablesMetrics(state) : noMetrics,
  getPrepared: ({ location }: WithLocation) => location.prepared,
  isTrackableStarted: (state: WithLocation) => Boolean(getCurrentTrackable(state)?.startDate),
  getLastFetchedLocation: ({ location }: WithLocation) => location.lastFetchedLocation,
};

const getStamp = () => now().toISOString();

function createTrackableRun(units: UnitSystems = UnitSystems.METRIC): TrackableRun {
  const stamp = getStamp();
  return {
    startDate: stamp,
    lastUpdateDate: stamp,
    distance: 0,
    path: [],
    started: false,
    paused: false,
    elevationGain: 0,
    offsetLastLocation: false,
    activePace: getDefaultActivePace(),
    splits: { currentDuration: 0, currentSplit: 1, threshold: splitDistances[units] },
  };
}

/**
 * Notes that the run is going on, and returns the present moment. If the phone's clock was set back since the last
 * call, the time run until then is added up first. Otherwise it would be lost.
 */
function noteRunning({ trackableRun: run, currentTrackable: trackable }: LocationState) {
  const stamp = getStamp();
  if (!run) return stamp;
  const isSetBack = stamp < run.lastUpdateDate;
  if (isSetBack && run.lastStartDate) {
    endSplitStretch(run, run.lastUpdateDate);
    run.lastStartDate = stamp;
  }
  if (isSetBack && trackable?.lastStartDate) {
    endTrackableStretch(trackable, run.lastUpdateDate);
    trackable.lastStartDate = stamp;
  }
  run.lastUpdateDate = stamp;
  return stamp;
}

/*
 * Only the time in which somebody runs counts. Each of these two ends a stretch of running and adds its time up. A
 * second call before the next start adds nothing.
 */

function endSplitStretch(run: TrackableRun, end: string) {
  run.splits.currentDuration += getElapsed(run.lastStartDate, end) / 1000;
  run.lastStartDate = undefined;
}

function endTrackableStretch(trackable: Trackable, end: string) {
  trackable.durationLimit = calculateTrackableTimeRemaining(trackable, end) ?? trackable.durationLimit;
  trackable.previouslyRun = (trackable.previouslyRun ?? 0) + getElapsed(trackable.lastStartDate, end);
  trackable.lastStartDate = undefined;
}
