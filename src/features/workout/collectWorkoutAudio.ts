import type { TarvoLanguages } from '@/constants/languages';
import { getDefaultAudioUrls } from '@/device/audio/getDefaultAudioUrls';
import type { CueVoice } from '@/records/audio';
import type { CurrentWorkout } from '@/records/workout';

/** Every cue that the workout may need, each once. */
export function collectWorkoutAudio(
  { workout, activityType }: CurrentWorkout,
  voice: CueVoice,
  locale: TarvoLanguages,
): string[] {
  const urls = workout.flatMap(({ data, finishAudio }) => [
    ...data.flatMap(({ audioUrls = [], specialAudioGuide }) => [
      ...audioUrls,
      ...(specialAudioGuide?.triggers.map(({ url }) => url) ?? []),
    ]),
    finishAudio,
  ]);
  const all = [...urls, ...getDefaultAudioUrls(activityType, voice, locale)];
  return [...new Set(all)].filter((url) => url !== undefined);
}
