import { appState } from '@/platform/appState';
import type { CurrentWorkoutSection, WorkoutStage } from '@/records/workout';

/**
 * What announces an exercise, if anything does. In a pocket the workout goes on from one section to the next, so the
 * end of the one before is said first. In front that belongs to the break between them.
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
