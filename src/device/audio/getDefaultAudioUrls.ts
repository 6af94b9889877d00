import type { TarvoLanguages } from '@/constants/languages';
import { ActivityTypes } from '@/constants/workout';
import type { CueVoice } from '@/records/audio';
import { ExerciseAudioCues } from './audioCues';
import { subAudioCue } from './subAudioCue';

const {
  TRAINING_COMPLETED,
  WARMUP_COMPLETED,
  WORKOUT_COMPLETED,
  MID_POINT,
  QUATER_LEFT,
  ALMOST_THERE,
  SLOW_DOWN_PACE,
  GOOD_PACE_BREATHE,
} = ExerciseAudioCues;

/** What the coach may say in any workout of that kind, whatever its exercises. */
export function getDefaultAudioUrls(
  activityType: ActivityTypes,
  voice?: CueVoice,
  locale?: TarvoLanguages,
): string[] {
  const cues = [
    TRAINING_COMPLETED,
    WARMUP_COMPLETED,
    WORKOUT_COMPLETED,
    MID_POINT,
    QUATER_LEFT,
    ALMOST_THERE,
  ];
  const onPace = activityType === ActivityTypes.FIRST_RUN ? [SLOW_DOWN_PACE, GOOD_PACE_BREATHE] : [];
  return [...cues, ...onPace].map((cue) => subAudioCue(cue, voice, locale));
}
