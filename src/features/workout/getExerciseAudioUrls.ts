import { appState } from '@/platform/appState';
import type { CurrentWorkoutSection, WorkoutStage } from '@/records/workout';

/**
 * The cues that announce an exercise, if there are any. In a pocket, a workout goes on to its next section without a
 * break, so the cue that ends the last section comes first here. While somebody looks at the app, the break says it.
 */
export function getExerciseAudioUrls(
  sections: readonly CurrentWorkoutSection[],
  { section, index }: WorkoutStage,
): string[] | undefined {
  const audioUrls = sections[section]?.data[index]?.audioUrls;
  const finishAudio = index === 0 ? sections[section - 1]?.finishAudio : undefined;
  if (!finishAudio || appState.current() === 'active') return audioUrls;
  return [...new Set([finishAudio, ...(audioUrls ?? [])])];
}
