import { createSlice, freeze, original, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import { now } from '@zuroruride/ru-duzav/time';
import { splitDistances } from '@/constants/run';
import { UnitSystems } from '@/constants/units';
import { createSelector } from '@/core/createSelector';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import type { Split, TarvoLocation, Trackable, TrackableRun } from '@/records/run';
import { deepMerge } from '@/utils/deepMerge';
import { append } from '@/utils/growingList';
import { getDefaultActivePace } from '@/utils/run/getDefaultActivePace';
import { getElapsed, getElapsedSeconds } from '@/utils/run/getElapsed';
import { calculateTrackableTimeRemaining } from '@/utils/run/trackableTime';

export interface LocationState {
  trackableRun?: TrackableRun;
  currentTrackable?: Trackable;
  /** The location tracker has been configured since the app started. */
  prepared: boolean;
  /** The last fix that was asked for by itself. */
  lastFetchedLocation?: TarvoLocation;
}

/** One point of a run. The distance is the run's new total, the climb what the point adds. */
interface RunLocationUpdate {
  location?: TarvoLocation;
  distance: number;
  elevationGain?: number;
  lastAccurateLocation?: TarvoLocation;
}

/** After this many seconds the live pace starts afresh. */
const activePaceWindow = 7;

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
        run.activePace = getDefaultActivePace();
        // An interrupted run goes on, whatever it did before. One under way may be paused just now.
        if (!run.started) run.paused = false;
      },
    },
    /** Nobody pauses who doesn't run: neither a second time, nor before the first start. */
    pauseTracking(state) {
      const { trackableRun: run, currentTrackable: trackable } = state;
      if (!run?.lastStartDate) return;
      const stamp = noteRunning(state);
      endSplitStretch(run, stamp);
      run.paused = true;
      run.offsetLastLocation = true;
      run.lastAccurateLocation = undefined;
      if (trackable) endTrackableStretch(trackable, stamp);
    },
    resumeTracking({ trackableRun: run }) {
      if (run) run.activePace = getDefaultActivePace();
    },
    stopTracking: unchanged,

    /** The path grows point by point through `updateTrackableRunLocation` and is never merged. */
    updateTrackableRun(state, { payload }: PayloadAction<Partial<Omit<TrackableRun, 'path'>> | undefined>) {
      const { trackableRun: run, currentTrackable: trackable } = state;
      if (!run || !payload) return;
      if (payload.started || payload.lastStartDate) noteRunning(state);
      if (payload.lastStartDate) endSplitStretch(run, payload.lastStartDate);
      if (run.started && payload.started === false) {
        // The app was killed in mid-run: what was run ends where the run was last seen going on.
        endSplitStretch(run, run.lastUpdateDate);
        if (trackable) endTrackableStretch(trackable, run.lastUpdateDate);
      }
      deepMerge(run, payload);
    },
    updateTrackableRunLocation(state, { payload }: PayloadAction<RunLocationUpdate | undefined>) {
      const run = state.trackableRun;
      if (!run || !payload) return;
      const { location, distance, elevationGain, lastAccurateLocation } = payload;
      measurePace(run, location ? distance - run.distance : 0, noteRunning(state));
      if (!location) return;
      run.lastLocation = location;
      run.distance = distance;
      // With a push the store would copy thousands of points twice, each second, and then look through them.
      run.path = freeze(append(original(run.path) ?? [], location));
      if (lastAccurateLocation) {
        run.lastAccurateLocation = lastAccurateLocation;
        run.offsetLastLocation = false;
      }
      if (elevationGain) run.elevationGain += elevationGain;
    },
    /** For the clock: the pace falls while no points come. */
    updateActivePace(state) {
      if (state.trackableRun) measurePace(state.trackableRun, 0, noteRunning(state));
    },
    /** What its whole seconds leave over belongs to the next one. */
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
      /** Dispatched once the trackable has been dealt with. */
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

/** What the current trackable has of the run's figures. */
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

function measurePace(run: TrackableRun, distance: number, stamp: string) {
  const { activePace } = run;
  const seconds = getElapsedSeconds(activePace.from, stamp);
  if (seconds >= activePaceWindow || stamp < activePace.from) {
    run.activePace = getDefaultActivePace({ paceMS: activePace.paceMS });
    return;
  }
  activePace.distance += distance;
  // In its first second the window is too young to tell a pace: the one before it stays.
  if (seconds > 0) activePace.paceMS = activePace.distance / seconds;
}

/**
 * Notes that the run goes on, and gives the moment. If the phone's clock was set back since the last time, what was run
 * until then is added up before it would come to nothing.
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
 * Only running counts: when a stretch ends, its time is added up, and no new one begins before the next start.
 * What ends a stretch that has ended already therefore adds nothing.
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
