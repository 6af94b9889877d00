import type { ImageName } from '@/components/images';
import { AchievementTrophyType, TrophyTypes } from '@/constants/streaks';
import { extractRemainder, max0 } from '@/utils/numbers';
import {
  streakHigherTrophyBackgrounds,
  streakLowerTrophyBackgrounds,
  type TrophyBackgrounds,
} from './trophyBackgrounds';

export type TrophyRecord = Picture &
  (
    | { trophyType: AchievementTrophyType | 'first_run' }
    | { trophyType: 'streak_lower' | 'streak_higher'; colorIndex: TrophyColor; goal: number }
  );

interface Picture {
  /** The picture of the trophy, on which its words are written. */
  image: ImageName;
  backgrounds: TrophyBackgrounds;
}

/** Only streaks have trophies in several colours. */
export type TrophyColor = (typeof colors)[number];
const colors = [0, 1, 2, 3, 4] as const;

const firstRunBackgrounds: TrophyBackgrounds = {
  default: 'FirstRunTrophyBackground',
  share: 'FirstRunShareBackground',
};

const achievements: Readonly<Record<AchievementTrophyType, Picture>> = {
  '5k': {
    image: 'FiveKMedal',
    backgrounds: { default: 'FiveKMedalBackground', share: 'FiveKMedalShareBackground' },
  },
  '10k': {
    image: 'TenKMedal',
    backgrounds: { default: 'TenKMedalBackground', share: 'TenKMedalShareBackground' },
  },
  perfect_week: { image: 'PerfectWeekMedal', backgrounds: firstRunBackgrounds },
};

const highestLowerGoal = 18;

/** What is shown for an achievement, or for a streak that has reached its goal. */
export function createTrophyFromType(type?: string, goal?: number): TrophyRecord {
  const achievement = Object.values(AchievementTrophyType).find((known) => known === type);
  if (achievement) return { trophyType: achievement, ...achievements[achievement] };
  if (!goal || type === TrophyTypes.FIRST_RUN) {
    return {
      trophyType: TrophyTypes.FIRST_RUN,
      image: 'FirstRunTrophyBase',
      backgrounds: firstRunBackgrounds,
    };
  }
  if (goal <= highestLowerGoal) {
    const colorIndex = findColor(goal, [4, 6, 8, 10, 12]);
    const backgrounds = streakLowerTrophyBackgrounds[colorIndex];
    const image = `StreakTrophyBase${colorIndex}` as const;
    return { trophyType: TrophyTypes.STREAK_LOWER, colorIndex, image, backgrounds, goal };
  }
  const colorIndex = findColor(max0(goal - 24), [8, 16, 24, 32, 40]);
  const backgrounds = streakHigherTrophyBackgrounds[colorIndex];
  const image = `StreakHigherTrophyBase${colorIndex}` as const;
  return { trophyType: TrophyTypes.STREAK_HIGHER, colorIndex, image, backgrounds, goal };
}

/** Beyond the last bound the colours begin anew. */
function findColor(value: number, bounds: readonly number[]): TrophyColor {
  const last = bounds.at(-1) ?? 0;
  const rest = value > last ? extractRemainder(value, last) : value;
  return colors[bounds.findIndex((bound) => rest <= bound)] ?? 0;
}
