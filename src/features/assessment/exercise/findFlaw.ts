import type { TextKey } from '@/locales';
import type { StepCount } from '@/platform/poseCamera';
import { assessmentSeconds } from '../assessmentSeconds';

/** Nobody who runs takes fewer in a minute: they were only standing there. */
const fewestSteps = 20;
/** If the camera has seen less of the minute than this, too many steps are missing to find the right level. */
const fewestSeconds = 0.9 * assessmentSeconds;

/** Advice for somebody whose steps were not all counted. Undefined if the count can be trusted. */
export function findFlaw({ steps, watchedSeconds, followedSeconds }: StepCount): TextKey | undefined {
  if (watchedSeconds < fewestSeconds) return 'mlAssessment:cameraFailed';
  const isSeen = followedSeconds >= fewestSeconds && steps >= fewestSteps;
  return isSeen ? undefined : 'mlAssessment:cantSeeYou';
}
