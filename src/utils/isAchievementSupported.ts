import { AchievementTrophyType } from '@/constants/streaks';

/** Whether this version has a page for the achievement: the server may know newer ones. */
export const isAchievementSupported = (key: string) =>
  Object.values(AchievementTrophyType).some((supported) => supported === key);
