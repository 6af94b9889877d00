import type { ImageName } from '@/components/images';

/** The pictures behind a trophy: on its page, and on the picture that is shared. */
export interface TrophyBackgrounds {
  default: ImageName;
  share: ImageName;
}

/** By the colour of the trophy. */
export const streakLowerTrophyBackgrounds = [
  { default: 'StreakBackground0', share: 'StreakLowerShareBackground0' },
  { default: 'StreakBackground1', share: 'StreakLowerShareBackground1' },
  { default: 'StreakBackground2', share: 'StreakLowerShareBackground2' },
  { default: 'StreakBackground3', share: 'StreakLowerShareBackground3' },
  { default: 'StreakBackground4', share: 'StreakLowerShareBackground4' },
] as const satisfies TrophyBackgrounds[];

export const streakHigherTrophyBackgrounds = [
  { default: 'StreakHigherBackground0', share: 'StreakHigherShareBackground0' },
  { default: 'StreakHigherBackground1', share: 'StreakHigherShareBackground1' },
  { default: 'StreakHigherBackground2', share: 'StreakHigherShareBackground2' },
  { default: 'StreakHigherBackground3', share: 'StreakHigherShareBackground3' },
  { default: 'StreakHigherBackground4', share: 'StreakHigherShareBackground4' },
] as const satisfies TrophyBackgrounds[];
