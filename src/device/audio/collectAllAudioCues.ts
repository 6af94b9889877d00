import { ActivityTypes, firstRunTimeOptions, WorkoutDayTypes } from '@/constants/workout';
import type { PlanWeek } from '@/records/plan';
import { exerciseDurationSounds, exerciseNamesSounds } from './audioCues';
import { createAudioUrlsForExercise } from './createAudioUrlsForExercise';
import { getDefaultAudioUrls } from './getDefaultAudioUrls';

/** The addresses of every cue that these weeks can need, whatever the voice and the language. */
export function collectAllAudioCues(weeks: PlanWeek[], isFirstRun = false): string[] {
  const exercises = weeks
    .flat()
    .filter((day) => day?.type === WorkoutDayTypes.WORKOUT)
    .flatMap((day) => Object.values(day?.workouts ?? {}))
    .flatMap((section) => section.exercises);
  const cues = [
    ...exercises.flatMap((exercise) => createAudioUrlsForExercise(exercise) ?? []),
    // The runner can still choose another length for the first run, or walk instead.
    ...(isFirstRun
      ? [
          ...firstRunTimeOptions.map((seconds) => exerciseDurationSounds[seconds]),
          exerciseNamesSounds.walking,
        ]
      : [exerciseNamesSounds.sp_additional_run]),
    ...getDefaultAudioUrls(isFirstRun ? ActivityTypes.FIRST_RUN : ActivityTypes.PLAN_RUN),
  ];
  return [...new Set(cues)].filter((cue) => cue !== undefined);
}
