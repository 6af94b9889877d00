import exercisesTutorial from '../assets/videos/exercises_tutorial.mp4';
import poseWorkoutTutorial from '../assets/videos/pose_workout_tutorial.mp4';

/** A clip that comes with the app. */
export interface OwnVideo {
  file: string | number;
}

/** Shows how to get to another exercise in a workout. */
export const ExerciseInstructions: OwnVideo = { file: exercisesTutorial };
/** Shows how to run in front of the camera. */
export const PoseWorkoutTutorial: OwnVideo = { file: poseWorkoutTutorial };
