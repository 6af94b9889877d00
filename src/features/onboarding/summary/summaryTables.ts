/** The shape of the way to the target weight; the figures beside it are the person's own. */
export const weightLossPredictionCurve = [2.95, 3, 2.8, 2.1, 1.2, 0.9, 0.8] as const;

export const summaryPoints = [
  'tailoredRunningPlan',
  'warmupAndCooldown',
  'aCompleteGuideOnRunning',
  'balancedMealPlanThatsDesigned',
  'featuresToBoostYourMotivation',
] as const;

export const summaryBodyChanges = [
  { label: 'upperBody', value: '-11%' },
  { label: 'waist', value: '-8%' },
  { label: 'thighs', value: '-20%' },
  { label: 'legs', value: '-16%' },
] as const;
