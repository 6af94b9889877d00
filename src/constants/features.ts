import { AudioCuesVoices } from './audio';
import { ElevationStrategies } from './run';

/** What the experiment service is told about this phone and person, under the names that it expects. */
export const GrowthbookAttributes = {
  BUILD_NUMBER: 'build_number',
  BUNDLE_VERSION: 'bundle_version',
  MOBILE_OS: 'mobile_os',
  USER_EMAIL: 'email',
  USER_ID: 'id',
  IS_ZEMI: 'is_zemi',
  LOGGED_IN: 'loggedIn',
  FIRST_RUN_COMPLETED: 'first_run_completed',
  PICKED_FIRST_RUN_TYPE: 'picked_first_run_type',
  LANGUAGE: 'language',
  SEGMENT: 'segment',
  FUNNEL: 'funnel_number',
  CLIENT_CREATION_TIMESTAMP: 'client_creation_timestamp',
} as const;
export type GrowthbookAttributes = (typeof GrowthbookAttributes)[keyof typeof GrowthbookAttributes];

/** In the order in which features are evaluated and their changes reported. */
export const GrowthbookFeatureKeys = {
  DISABLED_BATTERY_OPTIMISATION: 'disabled_battery_optimisation',
  AUDIO_GROUP: 'audio_guides_group',
  PLAN_SELECTION: 'plan_selection',
  RESTRICTED_IB_REPORTING: 'restricted_ib_reporting',
  FIVE_K_PLAN: 'five_k_plan',
  TEN_K_PLAN: 'ten_k_plan',
  ML_ASSESSMENT: 'ml_assessment',
  FR_COACH: 'fr_coach',
  BEAT_THE_COLD: 'beat_the_cold',
  ADDITIONAL_RUN: 'additional_run',
  GOAL_PROGRESS: 'goal_progress',
  MANUAL_FREE_RUN: 'manual_free_run',
  ELEVATION_STRATEGY: 'elevation_strategy',
  FORCE_UPDATE: 'force_update',
  REMOTE_CONFIG: 'remote_config',
  SHARE_A_RUN: 'share_a_run',
} as const;
export type GrowthbookFeatureKeys = (typeof GrowthbookFeatureKeys)[keyof typeof GrowthbookFeatureKeys];

/** The service may give a feature a value of another kind than its default has. */
export type FeatureValue = boolean | string | number | null | unknown[] | { [key: string]: unknown };
export type FeatureValues = { [key: string]: FeatureValue | undefined };

/** The value of each feature while the service has none for it. */
export const defaultFeaturesValues: { readonly [key in GrowthbookFeatureKeys]: FeatureValue } = {
  disabled_battery_optimisation: false,
  audio_guides_group: AudioCuesVoices.NORVALE,
  plan_selection: true,
  restricted_ib_reporting: false,
  five_k_plan: true,
  ten_k_plan: true,
  ml_assessment: false,
  fr_coach: false,
  beat_the_cold: false,
  additional_run: false,
  goal_progress: false,
  manual_free_run: true,
  elevation_strategy: ElevationStrategies.GOOGLE,
  force_update: false,
  remote_config: {},
  share_a_run: true,
};
