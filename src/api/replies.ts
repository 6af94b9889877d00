import type { ApiResponseBody } from '@/records/api';
import type { ServedPlan } from '@/records/servedPlan';
import type { AchievementItem } from '@/records/streaks';
import type { MeResponse } from '@/records/user';

// What the bodies of replies hold, as far as the app reads them. The records that a feature keeps are in src/records.

export type { ServedPlan };

/** The client's record, or the reason why the server sends none. */
export type MeReply = ApiResponseBody & MeResponse;

export interface ChangedPlanReply extends ApiResponseBody {
  plan?: ServedPlan;
}

export interface SavedRunReply extends ApiResponseBody {
  runs: { id: number }[];
  workout_status?: { id: number; status: string };
  streak_action?: string;
  achievements?: AchievementItem[];
}

export interface ScheduledWorkout {
  type: string;
  /** ISO text. */
  scheduled_at: string;
}

export interface GoalProgress {
  priority: 'primary' | 'secondary';
  type: string;
  status: string;
  progress: number;
  target: number;
  target_date?: string;
  /** The first is the start, the last the target. */
  milestones?: { value: number; status: string }[];
}

export interface StreakRecordsReply extends ApiResponseBody {
  streak_records_count: number;
  streak_records_goal: number;
}

/** `status` is the state of the streak, for example whether it is lost. */
export interface LatestStreakReply extends ApiResponseBody {
  id: number;
  current_streak: number;
  streak_goal: number;
}

export interface ElevationReply {
  /** "OK" on success. */
  status: string;
  results: { elevation: number }[];
}
