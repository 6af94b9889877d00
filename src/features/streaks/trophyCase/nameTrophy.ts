import type { AchievementItem } from '@/records/streaks';

/** What tells a trophy from all others. Two streaks can have been reached with the same run. */
export const nameTrophy = ({ date, achievement_type, key, metadata }: AchievementItem) =>
  `Trophy_${date}_${achievement_type}_${key}_${metadata?.streak_goal ?? ''}`;
