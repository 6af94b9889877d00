/** What the phone's audio cache reports about itself. */
export const TarvoAudioCacheEvent = {
  ERROR: 'error',
  EMPTY: 'empty',
  PARTIAL: 'partial',
  UNKNOWN: 'unknown',
  SETTLED: 'settled',
  DOWNLOADING: 'downloading',
} as const;
export type TarvoAudioCacheEvent = (typeof TarvoAudioCacheEvent)[keyof typeof TarvoAudioCacheEvent];

export const AudioCuesVoices = {
  FEMALE: 'female',
  NORVALE: 'norvale',
} as const;
export type AudioCuesVoices = (typeof AudioCuesVoices)[keyof typeof AudioCuesVoices];

export const AudioCoachingTypes = {
  SLOW_DOWN_PACE: 'slow_down_pace',
  GOOD_PACE_FIRST: 'good_pace_first',
  MID_POINT: 'mid_point',
  PERC_75_POINT: 'perc_75_point',
  PERC_90_POINT: 'perc_90_point',
} as const;
export type AudioCoachingTypes = (typeof AudioCoachingTypes)[keyof typeof AudioCoachingTypes];

/** How a coaching rule compares, with its threshold on the left: `LESS_EQUAL_THAN` is true if threshold <= value. */
export const AudioCoachingOperators = {
  LESS_EQUAL_THAN: 'less_equal_than',
  MORE_THAN: 'more_than',
  MORE_EQUAL_THAN: 'more_equal_than',
} as const;
export type AudioCoachingOperators = (typeof AudioCoachingOperators)[keyof typeof AudioCoachingOperators];

export const ExerciseAudioGuideTypes = {
  DURATION: 'duration',
} as const;
export type ExerciseAudioGuideTypes = (typeof ExerciseAudioGuideTypes)[keyof typeof ExerciseAudioGuideTypes];

export const ExerciseAudioGuideTriggerTypes = {
  FRACTION: 'fraction',
  SECONDS: 'seconds',
} as const;
export type ExerciseAudioGuideTriggerTypes =
  (typeof ExerciseAudioGuideTriggerTypes)[keyof typeof ExerciseAudioGuideTriggerTypes];
