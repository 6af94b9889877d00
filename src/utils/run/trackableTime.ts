import { now } from '@zuroruride/ru-duzav/time';
import type { Trackable } from '@/records/run';
import { getElapsed, getElapsedSeconds } from './getElapsed';

const getStamp = () => now().toISOString();

/** How many seconds a trackable still has to run. 0 if its time is over, undefined if it has no time limit. */
export function calculateTrackableTimeRemaining(trackable?: Trackable, at = getStamp()): number | undefined {
  if (trackable?.durationLimit === undefined) return undefined;
  return Math.max(trackable.durationLimit - getElapsedSeconds(trackable.lastStartDate, at), 0);
}

/** The whole seconds that a trackable has been run, without its pauses. */
export function calculateTrackableTimeRun(trackable: Trackable): number {
  const { previouslyRun = 0, lastStartDate, endDate = getStamp(), durationLimit } = trackable;
  const seconds = (previouslyRun + getElapsed(lastStartDate, endDate)) / 1000;
  // A timed part ends when the clock on the screen does. That can be some milliseconds too early, so the time is
  // rounded. But after a pause, the clock starts the interrupted second again, and the part ends up to a second too
  // late. So then only whole seconds count.
  const isEarly = durationLimit !== undefined && previouslyRun === 0;
  return isEarly ? Math.round(seconds) : Math.floor(seconds);
}
