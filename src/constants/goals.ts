export const GoalTypes = { DISTANCE: 'distance', WEIGHT: 'weight-loss' } as const;
export type GoalTypes = (typeof GoalTypes)[keyof typeof GoalTypes];

/** How somebody is doing on the way to their goal. The server decides on it. */
export const GoalStatus = {
  ON_TRACK: 'on_track',
  COMPLETED: 'completed',
  BEHIND: 'behind',
  AHEAD: 'ahead',
  REGRESSED: 'regressed',
} as const;
export type GoalStatus = (typeof GoalStatus)[keyof typeof GoalStatus];

export const GoalMilestoneStatus = { PENDING: 'pending', COMPLETED: 'completed' } as const;
export type GoalMilestoneStatus = (typeof GoalMilestoneStatus)[keyof typeof GoalMilestoneStatus];
