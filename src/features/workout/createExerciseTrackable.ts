import { ExerciseTypes } from '@/constants/workout';
import type { Trackable } from '@/records/run';
import type { CurrentWorkoutSection, WorkoutStage } from '@/records/workout';
import { buildWorkoutNotification } from './buildWorkoutNotification';

/** An exercise as a measured part of the run. A timed one has the given seconds left. */
export function createExerciseTrackable(
  sections: readonly CurrentWorkoutSection[],
  { section, index }: WorkoutStage,
  secondsLeft?: number,
): Trackable | undefined {
  const exercise = sections[section]?.data[index];
  if (!exercise) return undefined;
  const { distance, odometerTarget, duration, specialAudioGuide, type } = exercise;
  return {
    // After a restart, the app recognises the exercise by this id.
    id: `distance:${distance || odometerTarget || duration || 'unlimited'} id:${section}-${index}`,
    distanceLimit: distance,
    durationLimit: duration && (secondsLeft ?? duration),
    coachable: specialAudioGuide ?? type !== ExerciseTypes.REST,
    // The notices of timed exercises are planned when the app leaves the front.
    notification: duration ? undefined : buildWorkoutNotification(sections, section, index),
  };
}
