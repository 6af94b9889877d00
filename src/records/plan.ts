import type {
  ActivityTypes,
  RunTypes,
  WorkoutDayTypes,
  WorkoutMeasureTypes,
  WorkoutSectionTypes,
  WorkoutStatus,
} from '@/constants/workout';
import type { ExerciseAudioGuide } from './audio';

export interface WorkoutExercise {
  id: number;
  key: string;
  /** "rest" for a pause between efforts. */
  type: string;
  title: string;
  titleKey?: string;
  name?: string;
  /** An exercise has either a description or steps. */
  description?: string;
  steps?: string[];
  video?: string;
  photo?: string;
  /** The names of the muscles, shown as the server sends them. */
  muscles?: string[];
  tips?: string[];
  /** Heart-rate zone from 0. */
  hr_zone?: number;
  /** How hard it should feel, from 1 to 10. */
  perceived_exertion?: number;
  measure?: WorkoutMeasureTypes;
  /** Seconds. */
  duration?: number;
  /** Metres. */
  distance?: number;
  reps?: number;
  /** The speed that the player's dial asks for, in metres per second. */
  odometerTarget?: number;
  /** Tracked by location. */
  needsLocation?: boolean;
  /** On a treadmill, or without the phone's location, the exercise takes this many seconds instead of a distance. */
  fallbackDuration?: number;
  /** Goes on until the runner ends it. */
  unlimited?: boolean;
  /** The cues that announce the exercise, in order. */
  audioUrls?: string[];
  /** Spoken in place of the ordinary cues. */
  specialAudioGuide?: ExerciseAudioGuide;
}

export interface WorkoutSection {
  type: WorkoutSectionTypes;
  /** All exercises in the order in which they are done. One that is done three times is listed three times. */
  exercises: WorkoutExercise[];
  reps?: number;
  /** How many exercises one repetition of the section has. */
  roundLength?: number;
  attributes?: Record<string, unknown>;
}

/** The sections of a day, in the order they are done. */
export type PlanDaySections = Partial<Record<'warm_up' | 'workout' | 'cooldown', WorkoutSection>>;

/** One day of a plan, ready to be shown and run. */
export interface PlanDay {
  /** The day's id on the server; the first run has none. */
  id?: number;
  key: string;
  type: WorkoutDayTypes;
  status: WorkoutStatus;
  activityType: ActivityTypes;
  /** Position in the plan, both from 1. */
  week?: number;
  day?: number;
  name?: string;
  title?: string;
  description?: string;
  photo?: string;
  photo_treadmill?: string;
  runType?: RunTypes;
  /** What the runner chose for the first run. */
  pickedRunType?: RunTypes;
  isFirstRun?: boolean;
  /** The plan's assessment run. */
  isBenchmark?: boolean;
  needsLocation?: boolean;
  /** Planned seconds, in whole minutes. */
  duration?: number;
  workouts: PlanDaySections;
}

/** Seven days, the first on the weekday on which the plan started. Null for one that the server has left out. */
export type PlanWeek = (PlanDay | null)[];

/** A position in a plan, both from 0, and the local day on which it was worked out. */
export interface CurrentDay {
  day: number;
  week: number;
  /** "yyyy-MM-dd" */
  dateTag?: string;
}

/** The weekdays on which a runner trains in one week. */
export interface RescheduledWeek {
  planId: number;
  days: number[];
}

/** What the server says about one level; the texts are shown as they are. */
export interface LevelStatistics {
  runsCompleted?: number;
  runsTotal?: number;
  displayDistance?: string;
  displayPace?: string;
  displayTime?: string;
}
