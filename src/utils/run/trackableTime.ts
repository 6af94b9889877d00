import { now } from '@zuroruride/ru-duzav/time';
import type { Trackable } from '@/records/run';
import { getElapsed, getElapsedSeconds } from './getElapsed';

const getStamp = () => now().toISOString();

/** The seconds that a trackable with a duration limit still has to run; nothing when it has none. 0 is over. */
export function calculateTrackableTimeRemaining(trackable?: Trackable, at = getStamp()): number | undefined {
  if (trackable?.durationLimit === undefined) return undefined;
  return Math.max(trackable.durationLimit - getElapsedSeconds(trackable.lastStartDate, at), 0);
}

/** The whole seconds that a trackable has been run, without its pauses. */
export function calculateTrackableTimeRun(trackable: Trackable): number {
  const { previouslyRun = 0, lastStartDate, endDate = getStamp() } = trackable;
  return Math.floor((previouslyRun + getElapsed(lastStartDate, endDate)) / 1000);
}
