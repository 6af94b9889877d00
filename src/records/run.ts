import type { UnknownAction } from '@reduxjs/toolkit';
import type { ActivityTypes, RunTypes, WorkoutSavingTypes } from '@/constants/workout';
import type { ExerciseAudioGuide } from './audio';
import type { WorkoutAttributes } from './workout';

// Times in these records are ISO 8601 texts, distances metres, durations seconds. What the backend and the app
// call a pace is a speed in metres per second.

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

/** The few seconds from which the live pace is taken. */
export interface ActivePace {
  distance: number;
  /** When the first of its steps began, by the clock that dates the points. Absent until there is a step. */
  from?: string;
  paceMS: number;
  /** How many milliseconds old the last point was when it came, by the clock of the phone. */
  delay?: number;
  /** The same for the one that came soonest since the runner set off: so far apart are the two clocks. */
  shortestDelay?: number;
}

export interface TrackableRunSplits {
  /** Seconds run in this split before the running stretch under way, with their fractions. */
  currentDuration: number;
  /** The number of this split, from 1. */
  currentSplit: number;
  /** The length of a split. */
  threshold: number;
}

/** The run being tracked. */
export interface TrackableRun {
  startDate: string;
  /** When the running stretch under way began: after the count-in, a pause or a split. Absent while nobody runs. */
  lastStartDate?: string;
  /** When the run was last seen going on. */
  lastUpdateDate: string;
  distance: number;
  path: TarvoLocation[];
  started: boolean;
  paused: boolean;
  elevationGain: number;
  /** Distance is measured from the next accurate point on. */
  offsetLastLocation: boolean;
  activePace: ActivePace;
  splits: TrackableRunSplits;
  lastLocation?: TarvoLocation;
  /** The point from which distance is measured. */
  lastAccurateLocation?: TarvoLocation;
}

/** One measured part of a run: an exercise of a workout, or a whole free run. */
export interface Trackable {
  id: string;
  distanceLimit?: number;
  /** The seconds it still has to run, from `lastStartDate` on. */
  durationLimit?: number;
  /** Whether the coach speaks, or the guide that speaks instead. */
  coachable: boolean | ExerciseAudioGuide;
  coachingStarted?: boolean;
  /** Shown when the part ends while nobody looks at the app. */
  notification?: { title: string; body: string };
  startDate?: string;
  /** When the running stretch under way began. Absent while nobody runs. */
  lastStartDate?: string;
  /** Milliseconds run before the running stretch under way. */
  previouslyRun?: number;
  startDistance?: number;
  startElevationGain?: number;
  /** How many points the run had by then. */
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
  /** A free run's; null on a treadmill. */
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

/** A finished run that waits for its effort rating and its save. */
export interface CurrentRunResult {
  /** The key of its processed run. */
  pathId: string;
  raw: RawMetrics;
  formated: FormattedRunMetrics;
  timestamp: string;
  startDate: string;
  endDate: string;
  /** The workout clock, or the free run's. */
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
  /** The server has it, and only its screens are still to be left. */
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

/** What to dispatch around leaving the screens after a run. */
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

/** Figures typed in over the measured ones. */
export interface RawMetricsPatch extends Partial<RawMetrics> {
  totalTime?: number;
}

/** A run that needs no summary before its save: it was recorded on the watch, or has left its summary. */
export interface PreparedRunResult
  extends Pick<CurrentRunResult, 'activityType' | 'totalTime' | 'pathId' | 'endDate'> {
  attributes: Omit<WorkoutAttributes, 'name'>;
  raw: Pick<RawMetrics, 'calories'>;
  /** Nobody who knows the ground could be asked for its climb yet. */
  lacksClimb?: boolean;
}
