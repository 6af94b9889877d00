import type { TextKey } from '@/locales';

interface EffortDetails {
  /** Absent until an effort is chosen. */
  name?: TextKey;
  description: TextKey;
}

/** What an effort from 1 to 10 feels like. */
export function getActivityEffortDetails(effort?: number): EffortDetails {
  if (!effort) return { description: 'postRun:trackHowYourBodyIsResponding' };
  if (effort <= 3) return { name: 'postRun:easy', description: 'postRun:effortDescription0' };
  if (effort <= 6) return { name: 'postRun:moderate', description: 'postRun:effortDescription1' };
  if (effort <= 9) return { name: 'postRun:hard', description: 'postRun:effortDescription2' };
  return { name: 'postRun:maxEffort', description: 'postRun:effortDescription3' };
}
