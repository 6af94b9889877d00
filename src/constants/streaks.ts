/** What a saved run did to the streak. */
export const StreakActions = {
  NONE: 'none',
  INCREASED: 'increased',
  DECREASED: 'skipped',
  LOST: 'lost',
} as const;
export type StreakActions = (typeof StreakActions)[keyof typeof StreakActions];

export const StreakStatus = {
  ACTIVE: 'ACTIVE',
  LOST: 'LOST',
} as const;
export type StreakStatus = (typeof StreakStatus)[keyof typeof StreakStatus];

export const TrophyTypes = {
  FIRST_RUN: 'first_run',
  STREAK_LOWER: 'streak_lower',
  STREAK_HIGHER: 'streak_higher',
} as const;
export type TrophyTypes = (typeof TrophyTypes)[keyof typeof TrophyTypes];

export const AchievementTrophyType = {
  FIVE_K: '5k',
  TEN_K: '10k',
  PERFECT_WEEK: 'perfect_week',
} as const;
export type AchievementTrophyType = (typeof AchievementTrophyType)[keyof typeof AchievementTrophyType];

export const MedalType = {
  TROPHY: 'trophy',
  STREAK: 'streak',
} as const;
export type MedalType = (typeof MedalType)[keyof typeof MedalType];
