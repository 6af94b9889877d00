import type { TextKey } from '@/locales';
import type { StepCount } from '@/platform/poseCamera';
import { assessmentSeconds } from '../assessmentSeconds';

/** Nobody who runs takes fewer in a minute: they were only standing there. */
const fewestSteps = 20;
/** With less of the minute, steps are missing that would have made another level. */
const fewestSeconds = 0.9 * assessmentSeconds;

/** What helps somebody whose steps were not all counted. Nothing for a count that holds. */
export function findFlaw({ steps, watchedSeconds, followedSeconds }: StepCount): TextKey | undefined {
  if (watchedSeconds < fewestSeconds) return 'mlAssessment:cameraFailed';
  const isSeen = followedSeconds >= fewestSeconds && steps >= fewestSteps;
  return isSeen ? undefined : 'mlAssessment:cantSeeYou';
}
