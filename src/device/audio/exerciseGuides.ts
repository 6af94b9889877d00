import { ExerciseAudioGuideTriggerTypes, ExerciseAudioGuideTypes } from '@/constants/audio';
import { actions } from '@/core/actions';
import type { ExerciseAudioGuide, ExerciseAudioGuideTrigger } from '@/records/audio';
import { ExerciseAudioCues } from './audioCues';

const { DURATION } = ExerciseAudioGuideTypes;
const { FRACTION } = ExerciseAudioGuideTriggerTypes;

const halfway: ExerciseAudioGuideTrigger = {
  value: 0.5,
  type: FRACTION,
  url: ExerciseAudioCues.MID_POINT,
  action: actions.workouts.prepareNextExercise(),
};

export const audioGuideHalfway: ExerciseAudioGuide = {
  type: DURATION,
  isResumable: false,
  triggers: [halfway],
};

/** For long exercises. */
export const audioGuideDefault: ExerciseAudioGuide = {
  ...audioGuideHalfway,
  triggers: [
    halfway,
    { value: 0.75, type: FRACTION, url: ExerciseAudioCues.QUATER_LEFT },
    { value: 0.9, type: FRACTION, url: ExerciseAudioCues.ALMOST_THERE },
  ],
};
