import type { MedalType, StreakActions } from '@/constants/streaks';
import type { LeaveActions } from './run';

export interface AchievementItem {
  /** One of `AchievementTrophyType` for medals, else the key of a trophy. */
  key: string;
  achievement_type: MedalType;
  /** ISO text. */
  date: string;
  metadata?: { streak_goal?: number };
}

/** The streak pages that wait to be shown after a run. */
export interface PendingStreakAction {
  action?: StreakActions;
  leaveActions?: LeaveActions;
  /** The screens of the finished run are still open below. */
  isInPostWorkoutFlow?: boolean;
  achievements?: AchievementItem[];
  isFirstRun?: boolean;
}

/** A lost streak that the person has been told about. */
export interface LostStreak {
  id: number;
  current: number;
  goal: number;
}

/** The prize game for those who keep a streak. */
export interface StreaksGame {
  points: number;
  end_date: string;
  prize: string;
  rules_url: string;
}
