import type {
  ActivityTypes,
  LocationModes,
  RunTypes,
  WorkoutDayTypes,
  WorkoutDevices,
  WorkoutStatus,
} from '@/constants/workout';
import type { PlanDaySections, WorkoutExercise, WorkoutSection } from './plan';

/** What identifies a workout from its start to its save. */
export interface WorkoutAttributes {
  name: string;
  device: WorkoutDevices;
  mode: LocationModes;
  type?: WorkoutDayTypes;
  /** Position in the plan, both from 0. */
  week?: number;
  day?: number;
  /** The plan day's id. */
  workoutId?: number;
  /** The plan the day belongs to. By the time a run is saved, the runner may be on another one. */
  planId?: number;
}

/** Names a plan day to the server and finds it in the stored plan. */
export type PlanDayReference = Pick<WorkoutAttributes, 'day' | 'week' | 'workoutId' | 'planId'>;

/** A section of the workout under way. */
export interface CurrentWorkoutSection extends Omit<WorkoutSection, 'exercises'> {
  data: WorkoutExercise[];
  stageName: keyof PlanDaySections;
  index: number;
  /** The cue played when the section has been finished. */
  finishAudio?: string;
}

export interface CurrentWorkout {
  workout: CurrentWorkoutSection[];
  attributes: WorkoutAttributes;
  status: WorkoutStatus;
  activityType: ActivityTypes;
  runType: RunTypes;
  /** The number of exercises in all sections. */
  length: number;
  isCompleted: boolean;
}

/** The place of an exercise in a workout: its section, and its index there. */
export interface WorkoutStage {
  index: number;
  section: number;
}

/** What was measured of one exercise. */
export interface WorkoutResult {
  /** ISO 8601 */
  times: { start: string; end: string };
  /** When the exercise ended, by the clock that dates the points. Some of its points may arrive later. */
  endedAt?: string;
  /**
   * When the app noticed that end, by the clock that dates the points and by the phone's own. If the phone has slept,
   * that is later than the end itself.
   */
  noticedAt?: { onPath: string; onPhone: string };
  /** Metres. */
  distance: number;
  /** Whole seconds run, without the pauses. */
  trackingTime: number;
  /** Metres. */
  elevationGain: number;
  /** Metres per second. */
  avgSpeed: number;
}

/** When a timed exercise begins and ends on the workout clock. */
export interface WorkoutBreakpoint extends WorkoutStage {
  from: number;
  to: number;
}

/** The workout as it stood when the app went to the background. */
export interface WorkoutBackgroundState {
  /** Seconds on the workout clock. */
  currentTime: number;
  /** The moment of that clock reading, ISO 8601. */
  stamp: string;
  /** The timed exercises still to come. */
  breakpoints: WorkoutBreakpoint[];
  /** The ids of the notices scheduled for them. */
  notifications: string[];
}

/** Power-saving settings of the phone that keep a workout from being measured. */
export interface WorkoutRestrictions {
  isLowPowerMode: boolean;
  isBatteryOptimised: boolean;
}
