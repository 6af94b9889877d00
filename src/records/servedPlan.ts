import type { Genders } from '@/constants/user';
import type { WorkoutStatus } from '@/constants/workout';
import type { PlanDaySections, WorkoutExercise, WorkoutSection } from './plan';

// A plan as the server sends it, before it is made ready to be shown and run.

export interface ServedPlan {
  id?: number;
  level: number;
  /** Its first ten characters are the start day. */
  starts_at_local_time: string;
  weeks: ServedPlanWeek[];
}

export interface ServedPlanWeek {
  /** Monday first, whatever weekday the plan starts on. */
  days: ServedPlanDay[];
  /** Weekdays from 1, Monday, on which the person trains in this week. */
  rescheduled_days?: number[] | null;
}

export interface ServedPlanDay {
  id?: number;
  key: string;
  /** "rest", or anything else for a day of training. */
  type: string;
  status?: WorkoutStatus;
  title?: string;
  description?: string;
  photo?: string;
  isFirstRun?: boolean;
  workouts?: { [Section in keyof PlanDaySections]: ServedSection | null };
  /** Only on days of rest: one list of exercises, to be done `rounds` times. */
  exercises?: ServedExercise[];
  rounds?: number;
}

export interface ServedSection extends Pick<WorkoutSection, 'reps'> {
  exercises?: ServedExercise[] | null;
  /** If there are none, the server sends an empty list instead of a record. */
  attributes?: Record<string, unknown> | unknown[];
}

export interface ServedExercise
  extends Omit<
    WorkoutExercise,
    'titleKey' | 'steps' | 'video' | 'measure' | 'odometerTarget' | 'needsLocation'
  > {
  /** The key of the description, if it isn't the exercise's own key. */
  short_description?: string;
  /** The values to insert into the description. */
  attributes?: Record<string, unknown>;
  /** One address for each gender. On days of rest, a single address. */
  video?: { [gender in Genders]?: string } | string;
  /** Heart-rate zone from 1. */
  hr_zone?: number;
  /** If there are several, a pace decides how the exercise is measured, or else the first one. */
  measures?: Record<string, number>;
  /** How many times in a row the exercise is done. */
  rounds?: number;
  needs_location?: boolean;
}
