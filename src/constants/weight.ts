/** The periods of the weight's chart and history. Analytics reports use these names. */
export const WeightGraphTypes = { WEEK: 'week', MONTH: 'month', YEAR: 'year', ALL: 'all' } as const;
export type WeightGraphTypes = (typeof WeightGraphTypes)[keyof typeof WeightGraphTypes];

/** Where the screen that takes a weight was opened from. */
export const WeightLogSources = { PROFILE: 'profile', HISTORY: 'history' } as const;
export type WeightLogSources = (typeof WeightLogSources)[keyof typeof WeightLogSources];

/** An example of a line, for the chart of somebody who has no weights yet. */
export const placeholderWeightPoints = [
  { x: 0, y: 2 },
  { x: 1, y: 1.6 },
  { x: 2, y: 1.5 },
  { x: 3, y: 1.9 },
  { x: 4, y: 1.3 },
  { x: 5, y: 1.1 },
] as const;
