import { AchievementTrophyType, TrophyTypes } from '@/constants/streaks';
import { extractRemainder, max0 } from '@/utils/numbers';
import {
  streakHigherTrophyBackgrounds,
  streakLowerTrophyBackgrounds,
  type TrophyBackgrounds,
} from './trophyBackgrounds';

export interface TrophyRecord {
  trophyType: AchievementTrophyType | TrophyTypes;
  backgrounds?: TrophyBackgrounds;
  /** Only streaks have trophies in several colours, 0 to 4, and a goal. */
  colorIndex?: number;
  goal?: number;
}

const firstRunBackgrounds: TrophyBackgrounds = {
  default: 'FirstRunTrophyBackground',
  share: 'FirstRunShareBackground',
};

const achievements: Readonly<Record<AchievementTrophyType, TrophyBackgrounds>> = {
  '5k': { default: 'FiveKMedalBackground', share: 'FiveKMedalShareBackground' },
  '10k': { default: 'TenKMedalBackground', share: 'TenKMedalShareBackground' },
  perfect_week: firstRunBackgrounds,
};

const highestLowerGoal = 18;

/** What is shown for an achievement, or for a streak that has reached its goal. */
export function createTrophyFromType(type?: string, goal?: number): TrophyRecord {
  const achievement = Object.values(AchievementTrophyType).find((known) => known === type);
  if (achievement) return { trophyType: achievement, backgrounds: achievements[achievement] };
  if (!goal || type === TrophyTypes.FIRST_RUN) {
    return { trophyType: TrophyTypes.FIRST_RUN, backgrounds: firstRunBackgrounds };
  }
  if (goal <= highestLowerGoal) {
    const colorIndex = findColor(goal, [4, 6, 8, 10, 12]);
    const backgrounds = streakLowerTrophyBackgrounds[colorIndex];
    return { trophyType: TrophyTypes.STREAK_LOWER, colorIndex, backgrounds, goal };
  }
  const colorIndex = findColor(max0(goal - 24), [8, 16, 24, 32, 40]);
  const backgrounds = streakHigherTrophyBackgrounds[colorIndex];
  return { trophyType: TrophyTypes.STREAK_HIGHER, colorIndex, backgrounds, goal };
}

/** Beyond the last bound the colours begin anew. */
function findColor(value: number, bounds: readonly number[]) {
  const last = bounds.at(-1) ?? 0;
  const rest = value > last ? extractRemainder(value, last) : value;
  return max0(bounds.findIndex((bound) => rest <= bound));
}
