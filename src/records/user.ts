import type { TarvoLanguages } from '@/constants/languages';
import type { UnitSystems } from '@/constants/units';
import type { Genders, TrainingPlanGroup, UserSegments } from '@/constants/user';

/** The client's profile as the server sends it. A reply may carry more fields than are named here. */
export interface UserInfo {
  code?: string;
  name?: string;
  email?: string;
  /** Number of the funnel the person signed up through. */
  funnel?: number;
  /** Centimetres. */
  height: number;
  /** Kilograms, as all weights of the profile. */
  weight: number;
  age: number;
  /** For those who named a range instead of their age. */
  ageRange?: { from: number; to: number };
  workouts_per_week: number;
  main_goal?: string;
  segment: UserSegments;
  target_weight: number;
  workouts_generated: boolean;
  gender: Genders;
  wants_meal: boolean;
  running_level: number;
  starting_weight: number;
  /** Counted from 1, where the app counts weekdays from 0. */
  workout_days: number[];
  training_group: TrainingPlanGroup;
  created_at?: string;
  week_start_day?: 'monday' | 'sunday';
  /** Name of an IANA zone. */
  timezone?: string;
}

/** Stored on the phone. The server knows only some of them. */
export interface UserSettings {
  unit: UnitSystems;
  locale: TarvoLanguages;
  useTreadmill: boolean;
  audioGuidesEnabled: boolean;
}

/** The whole client record: the profile, and the two settings that the server knows too. */
export type MeResponse = Partial<UserInfo> & Partial<Pick<UserSettings, 'unit' | 'locale'>>;

/** What the server keeps of a client's settings. */
export type ClientSettings = Partial<
  Pick<UserInfo, 'timezone' | 'week_start_day' | 'workout_days'> & Pick<UserSettings, 'locale'>
>;

/** Kilocalories a day. */
export interface CalorieRange {
  from: number;
  to: number;
}

/** What the server makes of the answers to the first questionnaire. */
export interface SurveySummary {
  client_weight: number;
  /** The day on which the target weight is reached, as ISO text. */
  by_when_date: string;
  weight_loss_week_1: number;
  height_in_cm: number;
  desired_weight_in_kg: number;
  bmi: number;
  client_age: number;
  weight_in_kg: number;
  /** What to eat a day to weigh less. Absent for people who aren't to lose any weight. */
  optimal_calorie_intake?: CalorieRange;
  lowest_calorie_intake?: CalorieRange;
}

/** A person who hasn't signed in yet. In an update, null clears a field, and a missing field stays as it was. */
export interface LeadInfo {
  code?: string | null;
  funnel: number;
  surveySummary?: SurveySummary | null;
  /** They have named a health problem, so the app must not tell them that running is safe for them. */
  hasHealthProblem?: boolean;
  /**
   * The address that they typed last. It may differ from the one to which a code was sent, which is a parameter of the
   * code screen, and from the one to which the quiz answers belong, which is in the quiz slice.
   */
  email?: string | null;
}

export interface WeightEntry {
  /** Kilograms. */
  value: number;
  /** The day it belongs to, as ISO text. */
  date: string;
}
