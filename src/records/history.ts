import type { HistoryWorkoutTypes } from '@/constants/history';
import type { TarvoLocation } from './run';

/** Metres a second as a number or its text; some replies hold a pace written "m:ss". */
type ServedPace = number | string;

export interface HistoryWorkoutItem {
  id: number;
  type: HistoryWorkoutTypes;
  key?: string;
  /** ISO text. */
  completion_date?: string;
  free_run_id?: number;
  /** Metres. */
  distance?: number;
  /** Seconds. */
  time_spent: number;
  pace: ServedPace;
  notes?: string;
  /** 1 to 10. */
  effort?: number;
  splits?: { distance: number; pace: ServedPace }[];
  /** The app that recorded it and its version. */
  source: string;
  elevation_gain?: number;
  hr_average?: number;
}

export interface HistoryRun {
  id: number;
  /** Only for free and first runs: the id under which their figures are changed. */
  workout_status_id?: number;
  distance: number;
  elevation_gain?: number;
  total_time: number;
  pace: ServedPace;
  hr_average?: number;
  mode?: 'treadmill' | 'outdoor';
  source?: string;
  calories?: number;
  points?: TarvoLocation[];
}

export interface HistoryWorkoutDetail {
  workout_status_id?: number;
  time_spent?: number;
  calories?: number;
  runs: HistoryRun[];
}

/** The figures of a past workout, with which the form to change them is filled. */
export interface HistoryData {
  workoutId?: number;
  distance: number;
  elevation_gain: number;
  pace: number;
  totalTime: number;
  calories: number;
  runId?: number;
  id: number;
  free_run_id?: number;
}
