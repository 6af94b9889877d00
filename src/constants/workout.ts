import type { TextKey } from '@/locales';

/** A workout that has gone on for this many seconds on its clock counts as completed when the runner ends it. */
export const WORKOUT_COMPLETED_THRESHOLD = 180;
/** Seconds. A free run that is stopped earlier isn't saved. */
export const FREE_RUN_MINIMUM_COMPLETION_THRESHOLD = 30;
/** Seconds. Only a free run that lasts this long can count as today's workout. */
export const FREE_RUN_COMPLETION_THRESHOLD = 300;
/** Runs on one page of the workout history. */
export const HISTORY_PAGE_SIZE = 10;

export const WorkoutsPlanStatus = {
  PREPARING: 0,
  GENERATED: 1,
} as const;
export type WorkoutsPlanStatus = (typeof WorkoutsPlanStatus)[keyof typeof WorkoutsPlanStatus];

/** "completed", "free_run" and "first_run" all mean that the day is done: see `isWorkoutDone`. */
export const WorkoutStatus = {
  COMPLETED: 'completed',
  PENDING: 'pending',
  WORKOUT_PENDING: 'workout_pending',
  FREE_RUN: 'free_run',
  FIRST_RUN: 'first_run',
} as const;
export type WorkoutStatus = (typeof WorkoutStatus)[keyof typeof WorkoutStatus];

export const WorkoutDayTypes = {
  REST: 'rest',
  WORKOUT: 'workout',
  /** An add-on workout that the plan offers on a rest day. */
  UPSELL: 'upsell',
} as const;
export type WorkoutDayTypes = (typeof WorkoutDayTypes)[keyof typeof WorkoutDayTypes];

export const WorkoutSectionTypes = {
  RUNNING: 'workout',
  WARMUP: 'warm_up',
  COOLDOWN: 'cooldown',
  UPSELL: 'upsell',
  REST: 'rest',
} as const;
export type WorkoutSectionTypes = (typeof WorkoutSectionTypes)[keyof typeof WorkoutSectionTypes];

/** Every exercise of another type is a working exercise. */
export const ExerciseTypes = {
  REST: 'rest',
} as const;
export type ExerciseTypes = (typeof ExerciseTypes)[keyof typeof ExerciseTypes];

export const WorkoutMeasureTypes = {
  DURATION: 'duration',
  DISTANCE: 'distance',
  BENCHMARK: 'benchmark',
  PACE: 'paceWalking',
  REPS: 'reps',
} as const;
export type WorkoutMeasureTypes = (typeof WorkoutMeasureTypes)[keyof typeof WorkoutMeasureTypes];

/** The measures that need the runner's position. */
export const exercisesWithLocation: readonly WorkoutMeasureTypes[] = [
  WorkoutMeasureTypes.PACE,
  WorkoutMeasureTypes.DURATION,
  WorkoutMeasureTypes.DISTANCE,
];

export const ActivityTypes = {
  FREE_RUN: 'freeRun',
  FIRST_RUN: 'firstRun',
  ASSESSMENT_RUN: 'assessmentRun',
  WORKOUT_UPSELL: 'workoutUpsell',
  PLAN_RUN: 'planRun',
} as const;
export type ActivityTypes = (typeof ActivityTypes)[keyof typeof ActivityTypes];

/** The activity types of the backend's workout records. */
export const BEActivityTypes = {
  FREE_RUN: 'free-run',
  FIRST_RUN: 'first-run',
  REST: 'rest',
  WORKOUT: 'workout',
} as const;
export type BEActivityTypes = (typeof BEActivityTypes)[keyof typeof BEActivityTypes];

export const RunTypes = {
  RUN: 'run',
  WALK: 'walk',
} as const;
export type RunTypes = (typeof RunTypes)[keyof typeof RunTypes];

export const LocationModes = {
  TREADMILL: 'treadmill',
  OUTDOOR: 'outdoor',
} as const;
export type LocationModes = (typeof LocationModes)[keyof typeof LocationModes];

/** What a run was recorded with; "manual" is typed in by hand. */
export const WorkoutDevices = {
  WATCH: 'watch',
  APP: 'app',
  MANUAL: 'manual',
} as const;
export type WorkoutDevices = (typeof WorkoutDevices)[keyof typeof WorkoutDevices];

export const WorkoutSavingTypes = {
  WORKOUT: 'workout',
  MANUAL: 'manual',
} as const;
export type WorkoutSavingTypes = (typeof WorkoutSavingTypes)[keyof typeof WorkoutSavingTypes];

/** Where a plan workout was opened from. */
export const WorkoutSources = {
  TODAY: 'todayCard',
  THIS_WEEK: 'thisWeek',
  FREE_RUN_DENY: 'freeRunDeny',
  FULL_PLAN: 'fullPlan',
} as const;
export type WorkoutSources = (typeof WorkoutSources)[keyof typeof WorkoutSources];

export const PostAssessmentRunActions = {
  LEVELLED_UP: 'levelled_up',
  LEVELLED_DOWN: 'levelled_down',
  NONE: 'none',
} as const;
export type PostAssessmentRunActions =
  (typeof PostAssessmentRunActions)[keyof typeof PostAssessmentRunActions];

/** The lengths a runner may choose for the first run, in seconds. */
export const firstRunTimeOptions = [600, 1200, 1800] as const;

/** What is said at the end of a section, by its type. The end of a rest isn't announced. */
export const toastContentByType: Readonly<Record<WorkoutSectionTypes, TextKey | undefined>> = {
  warm_up: 'workoutsView:warmupComplete',
  workout: 'workoutsView:workoutComplete',
  upsell: 'workoutsView:workoutComplete',
  rest: undefined,
  cooldown: 'workoutsView:cooldownComplete',
};
