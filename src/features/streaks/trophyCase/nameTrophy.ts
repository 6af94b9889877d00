import type { AchievementItem } from '@/records/streaks';

/** A name that no other trophy has. Two streak goals can be reached with the same run, so the goal is a part of it. */
export const nameTrophy = ({ date, achievement_type, key, metadata }: AchievementItem) =>
  `Trophy_${date}_${achievement_type}_${key}_${metadata?.streak_goal ?? ''}`;
