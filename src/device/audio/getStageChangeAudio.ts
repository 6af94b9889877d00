import type { TarvoLanguages } from '@/constants/languages';
import { WorkoutSectionTypes } from '@/constants/workout';
import type { CueVoice } from '@/records/audio';
import { ExerciseAudioCues } from './audioCues';
import { subAudioCue } from './subAudioCue';

const cues: Partial<Record<WorkoutSectionTypes, string>> = {
  [WorkoutSectionTypes.WARMUP]: ExerciseAudioCues.WARMUP_COMPLETED,
  [WorkoutSectionTypes.RUNNING]: ExerciseAudioCues.WORKOUT_COMPLETED,
};

/** What is said at the end of a section. The end of the last one is the end of the workout, which has its own words. */
export function getStageChangeAudio(
  sectionType: WorkoutSectionTypes,
  locale?: TarvoLanguages,
  voice?: CueVoice,
) {
  const cue = cues[sectionType];
  return cue && subAudioCue(cue, voice, locale);
}
