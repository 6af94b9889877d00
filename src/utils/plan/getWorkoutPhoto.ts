import { workoutPhotos } from '@/constants/workoutPhotos';
import { buildAssetUrl } from '@/utils/urls';

/** The address of a workout's picture, by the plan day's key; not every workout has one. */
export function getWorkoutPhoto(key: string, isTreadmill = false): string | undefined {
  const path = workoutPhotos[key];
  return path && buildAssetUrl(`${path}${isTreadmill ? '_treadmill_' : '_'}1000.webp`);
}
