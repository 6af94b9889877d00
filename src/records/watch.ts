import type { ActivityTypes } from '@/constants/workout';

// Records that cross the link to the watch app.

export interface AWExercise {
  name: string;
  measure: 'distance' | 'duration' | 'reps';
  /** Metres, seconds or repetitions, as the measure says. */
  targetValue: number;
  /** An index in `hrZones`. */
  targetHZ?: number;
  description?: string;
  steps?: string[];
  videoUrl?: string;
}

export interface AWSection {
  name: string;
  exercises: AWExercise[];
}

/** A workout as the watch shows it. */
export interface AWWorkout {
  /** "yyyy-MM-dd" */
  day: string;
  name: string;
  activityType: ActivityTypes;
  isCompleted: boolean;
  id: number;
  sections: AWSection[];
}

/** What the phone tells the watch app. */
export interface WatchAppContext {
  setupCompleted: boolean;
  authenticated: boolean;
  /** null when there is nothing to do today. Absent until the app has looked. */
  pendingWorkout?: AWWorkout | null;
  /** Upper bounds of the five heart-rate zones, in beats per minute. */
  hrZones: number[];
}

export interface AWLocation {
  latitude: number;
  longitude: number;
  speed: number;
  altitude: number;
  timestamp: string;
  horizontalAccuracy: number;
  verticalAccuracy: number;
}

/** What the watch measures of a run and of each of its exercises. */
export interface AWMeasurements {
  duration: number;
  distance: number;
  elevationGain: number;
  avgSpeed: number;
  avgHeartRate: number;
  calories: number;
  locations: AWLocation[];
}

/** A free run recorded on the watch. */
export interface AWRun extends AWMeasurements {
  id: number;
  uuid: string;
  /** "yyyy-MM-dd" */
  day: string;
  endDate: string;
  /** 0 to 4, the hardest first. */
  difficulty: number;
}

/** A plan workout recorded on the watch. */
export interface AWPlanRun extends AWRun {
  activityType: ActivityTypes;
  exercises: AWMeasurements[];
}

/** A file that the watch has sent; its text holds an `AWRun` or an `AWPlanRun`. */
export interface WatchFileTransfer {
  url: string;
  metadata: { event: string; uuid: string };
}
