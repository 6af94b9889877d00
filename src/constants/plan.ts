export const PlanCardButtons = {
  VIEW: 'view',
  START: 'start',
  BACK: 'back',
} as const;
export type PlanCardButtons = (typeof PlanCardButtons)[keyof typeof PlanCardButtons];

/** Why the plan's level changes: the runner chose it, or the first run set it. */
export const LevelChangeTrigger = {
  MANUAL: 'manual',
  FIRST_RUN: 'first_run',
} as const;
export type LevelChangeTrigger = (typeof LevelChangeTrigger)[keyof typeof LevelChangeTrigger];

export const CardType = {
  PAST: 'past',
  TODAY: 'today',
  FUTURE: 'future',
} as const;
export type CardType = (typeof CardType)[keyof typeof CardType];

export const DAYS_IN_WEEK = 7;
/** How many weeks a plan has. In lists of weeks, those of the next plan follow. */
export const PLAN_WEEKS = 2;
