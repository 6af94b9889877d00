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
  /** A day of rest has one list of exercises, to be done so many times over. */
  exercises?: ServedExercise[];
  rounds?: number;
}

export interface ServedSection extends Pick<WorkoutSection, 'reps'> {
  exercises?: ServedExercise[] | null;
  /** An empty list where there are none. */
  attributes?: Record<string, unknown> | unknown[];
}

export interface ServedExercise
  extends Omit<
    WorkoutExercise,
    'titleKey' | 'steps' | 'video' | 'measure' | 'odometerTarget' | 'needsLocation'
  > {
  /** The key of the description, where it is not that of the exercise. */
  short_description?: string;
  /** What is inserted into the description. */
  attributes?: Record<string, unknown>;
  /** Of days of rest it is one address. */
  video?: { [gender in Genders]?: string } | string;
  /** Heart-rate zone from 1. */
  hr_zone?: number;
  /** Of several, a pace counts, else the first. */
  measures?: Record<string, number>;
  /** How often the exercise follows itself. */
  rounds?: number;
  needs_location?: boolean;
}
