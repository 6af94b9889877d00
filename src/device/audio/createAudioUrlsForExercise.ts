import type { TarvoLanguages } from '@/constants/languages';
import { ExerciseTypes } from '@/constants/workout';
import type { CueVoice } from '@/records/audio';
import type { WorkoutExercise } from '@/records/plan';
import {
  ExerciseAudioCues,
  exerciseDistanceSounds,
  exerciseDurationSounds,
  exerciseNamesSounds,
  exerciseRepSounds,
} from './audioCues';
import { subAudioCue } from './subAudioCue';

/**
 * The cues that announce an exercise, in order: its name, then how long, how far or how often. Without a language
 * they are the addresses to download. An exercise with a guide of its own has no list: the guide speaks.
 */
export function createAudioUrlsForExercise(
  exercise: WorkoutExercise | undefined,
  locale?: TarvoLanguages,
  voice?: CueVoice,
  collector?: string[],
): string[] | undefined {
  if (!exercise || exercise.specialAudioGuide) return undefined;
  const { titleKey, key, type, fallbackDuration = 0 } = exercise;
  const measures = [getMeasureCue(exercise)];
  // On a treadmill, the coach names this time instead of the distance, so that cue is downloaded as well.
  if (!locale) measures.push(exerciseDurationSounds[fallbackDuration]);
  const spoken = measures.filter((cue) => cue !== undefined);
  const pause = spoken.length > 0 ? 'STOP_RUNNING_RELAX_FOR' : 'STOP_RUNNING_RELAX';
  const name =
    exerciseNamesSounds[titleKey || key] ??
    (type === ExerciseTypes.REST ? ExerciseAudioCues[pause] : undefined);
  const urls = [...(name ? [name] : []), ...spoken].map((cue) => subAudioCue(cue, voice, locale));
  collector?.push(...urls);
  return urls;
}

function getMeasureCue({ measure, distance = 0, duration = 0, reps = 0 }: WorkoutExercise) {
  const distanceCue = exerciseDistanceSounds[distance];
  const durationCue = exerciseDurationSounds[duration];
  const repsCue = exerciseRepSounds[reps];
  const cues: Partial<Record<string, string>> = {
    distance: distanceCue,
    duration: durationCue,
    paceWalking: durationCue,
    reps: repsCue,
    benchmark: distanceCue ?? durationCue ?? repsCue,
  };
  return cues[measure ?? ''];
}
