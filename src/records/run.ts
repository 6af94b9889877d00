import type { UnknownAction } from '@reduxjs/toolkit';
import type {
  ActivityTypes,
  BEActivityTypes,
  LocationModes,
  RunTypes,
  WorkoutDevices,
  WorkoutSavingTypes,
  WorkoutStatus,
} from '@/constants/workout';
import type { ExerciseAudioGuide } from './audio';
import type { WorkoutAttributes } from './workout';

// In these records, times are ISO 8601 texts, distances metres and durations seconds. What the backend and the app call
// a pace is a speed in metres per second.

/** One location fix, with the field names that the backend reads. */
export interface TarvoLocation {
  latitude: number;
  longitude: number;
  speed: number;
  day_time: string;
  /** 0 when the fix has no altitude to rely on. */
  elevation: number;
  accuracy?: number;
  altitude_accuracy?: number;
}

/** The last few seconds of the run. The live pace is calculated from them. */
export interface ActivePace {
  distance: number;
  /**
   * When the runner was at the first point that counts for the pace, by the clock that dates the points. Absent until
   * there are two points.
   */
  from?: string;
  paceMS: number;
}

/** How many milliseconds old the points of a run are when they arrive, by the clock of the phone. */
export interface PointDelays {
  /**
   * That of the last point. What the phone notices now happened so many milliseconds earlier by the clock that dates
   * the points.
   */
  last: number;
  /**
   * The smallest since the runner set off. That point came at once, so its age is the difference between the phone's
   * clock and the one that dates the points. A point that is older was held back, for example while the phone was
   * locked in a pocket.
   */
  shortest?: number;
}

export interface TrackableRunSplits {
  /** Seconds run in this split before `lastStartDate`, not rounded. */
  currentDuration: number;
  /** The number of this split, from 1. */
  currentSplit: number;
  /** The length of each split. */
  threshold: number;
}

/** The run being tracked. */
export interface TrackableRun {
  startDate: string;
  /** When the runner last set off: after the count-in, a pause or a split. Absent while nobody runs. */
  lastStartDate?: string;
  /** When the app last noticed that the run was going on. */
  lastUpdateDate: string;
  distance: number;
  path: TarvoLocation[];
  started: boolean;
  paused: boolean;
  elevationGain: number;
  /**
   * True after a pause, a drive or a restart: the way to the next accurate point doesn't count. Distance is measured
   * from there on.
   */
  offsetLastLocation: boolean;
  activePace: ActivePace;
  /** Absent until a point has come. */
  delays?: PointDelays;
  splits: TrackableRunSplits;
  lastLocation?: TarvoLocation;
  /** The point from which distance is measured. */
  lastAccurateLocation?: TarvoLocation;
}

/** One measured part of a run: an exercise of a workout, or a whole free run. */
export interface Trackable {
  id: string;
  distanceLimit?: number;
  /** How many seconds of it are left, counted from `lastStartDate`. */
  durationLimit?: number;
  /** Whether the coach speaks during this part. If it has a guide, that speaks instead. */
  coachable: boolean | ExerciseAudioGuide;
  coachingStarted?: boolean;
  /** Shown when the part ends while nobody looks at the app. */
  notification?: { title: string; body: string };
  startDate?: string;
  /** When the runner last set off in this part. Absent while nobody runs. */
  lastStartDate?: string;
  /** Milliseconds run in this part before `lastStartDate`. */
  previouslyRun?: number;
  startDistance?: number;
  startElevationGain?: number;
  /** How many points the run had when this part began. */
  startPoint?: number;
  endDate?: string;
  endDistance?: number;
  endElevationGain?: number;
}

/** A finished kilometre or mile. */
export interface Split {
  distance: number;
  speedMS: number;
  duration: number;
}

/** A split as the backend takes it: its pace is a decimal number written as text. */
export interface RunningSplit {
  distance: number;
  pace: string;
}

/** The totals of a run. */
export interface RawMetrics {
  trackingTime: number;
  pace: number;
  elevation_gain: number;
  distance: number;
  calories: number;
  /** Only free runs have splits. Null on a treadmill. */
  splits?: Split[] | null;
}

/** The totals as they are shown. */
export interface FormattedRunMetrics {
  trackingTime: string;
  pace: string;
  elevation: string;
  distance: string;
  calories: string;
}

/** One part of a saved run, as the backend takes it. */
export interface RunningSection {
  pace: string;
  elevation_gain: number;
  distance: number;
  total_time: number;
  calories: number;
  splits?: RunningSplit[];
  hr_average?: number;
}

/** A finished run, as the backend takes it. */
export interface RunningWorkoutPayload extends RunDetails {
  type?: BEActivityTypes;
  /** "completed" if it is left out. */
  status?: WorkoutStatus;
  runs: RunningSection[];
  /** The day of the plan that it was for. A free run has none. */
  day_id?: number;
  client_training_plan_id?: number;
  source_device: WorkoutDevices;
  mode: LocationModes;
  time_spent: number;
  calories: number;
  completion_date: Date;
}

/** A finished run that waits for its effort rating and its save. */
export interface CurrentRunResult {
  /** The id of its `ProcessedRun`. */
  pathId: string;
  raw: RawMetrics;
  formated: FormattedRunMetrics;
  timestamp: string;
  startDate: string;
  endDate: string;
  /** Seconds on the clock of the workout or the free run. */
  totalTime: number;
  activityType: ActivityTypes;
  attributes: WorkoutAttributes;
  runType: RunTypes;
  savingType: WorkoutSavingTypes;
  splits?: RunningSplit[];
  /** 1 to 10. */
  effort?: number;
  /** What its runner has written so far. */
  notes?: string;
  /** True when the run is on the server, or waits in the queue to be sent. Only its screens are still open. */
  isSaved?: boolean;
}

/** A point of a drawn path. */
export interface ProcessedPoint extends TarvoLocation {
  /** "#" and six hexadecimal digits */
  speedColor: string;
}

/** What the map and the elevation service made of a run. Lists hold one entry for each section. */
export interface ProcessedRun {
  id: string;
  sections: RunningSection[];
  processedSections?: RunningSection[];
  points?: TarvoLocation[][];
  processedPoints?: ProcessedPoint[][];
  isProcessedPath: boolean;
  isProcessedElevation: boolean;
  isProcessingElevation?: boolean;
}

/** Actions to dispatch before and after the screens of a finished run close. */
export interface LeaveActions {
  preTransitionAction?: UnknownAction;
  postTransitionAction?: UnknownAction;
}

/** The free run's clock as it stood at a moment. */
export interface FreeRunBackgroundState {
  currentTime: number;
  stamp: string;
}

/** What the runner adds to a run before it is saved. */
export interface WorkoutMetadata {
  /** 1 to 10. */
  effort?: number;
  notes?: string;
  /** Position in the plan, both from 0. */
  day?: number;
  week?: number;
}

/** The part of it that the backend keeps with the run. */
export type RunDetails = Omit<WorkoutMetadata, 'day' | 'week'>;

/** Figures that the runner has typed in to replace the measured ones. */
export interface RawMetricsPatch extends Partial<RawMetrics> {
  totalTime?: number;
}

/**
 * A run that is saved without showing its summary: it was recorded on the watch, or its summary has been left already.
 */
export interface PreparedRunResult
  extends Pick<CurrentRunResult, 'activityType' | 'totalTime' | 'pathId' | 'endDate'> {
  attributes: Omit<WorkoutAttributes, 'name'>;
  raw: Pick<RawMetrics, 'calories'>;
  /** The elevation service could not be reached yet. It has to be asked for the climb before the run is sent. */
  lacksClimb?: boolean;
}
