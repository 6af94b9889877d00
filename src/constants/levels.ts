/** The buttons of a plan group's card and of its description. */
export const PlanCardButtons = { VIEW: 'view', START: 'start', BACK: 'back' } as const;
export type PlanCardButtons = (typeof PlanCardButtons)[keyof typeof PlanCardButtons];

/** Why the plan's level changes. */
export const LevelChangeTrigger = { MANUAL: 'manual', FIRST_RUN: 'first_run' } as const;
export type LevelChangeTrigger = (typeof LevelChangeTrigger)[keyof typeof LevelChangeTrigger];
