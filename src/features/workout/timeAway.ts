import { addSeconds, subMilliseconds } from 'date-fns';
import type { TrackableRun } from '@/records/run';
import type {
  CurrentWorkoutSection,
  WorkoutBackgroundState,
  WorkoutBreakpoint,
  WorkoutStage,
} from '@/records/workout';
import { getElapsed, getElapsedSeconds } from '@/utils/run/getElapsed';

/*
 * While nobody looks at the app, nothing ticks. Where the workout stands is then worked out from a plan of the
 * exercises that end by themselves, and from the time since the plan was made. If a run of 90 seconds and a rest of 30
 * were planned, and 100 seconds have passed, it is in the rest, with 20 seconds left.
 */

/** The plan: the current exercise and those after it, up to the first one that doesn't end by time. */
export function planTimeAway(
  sections: readonly CurrentWorkoutSection[],
  stage: WorkoutStage,
  time: number,
  endTime?: number,
): WorkoutBreakpoint[] {
  const breakpoints: WorkoutBreakpoint[] = [];
  const exercises = sections
    .slice(stage.section)
    .flatMap(({ data, index: section }) => data.map(({ duration }, index) => ({ section, index, duration })))
    .slice(stage.index);
  for (const { duration, ...place } of exercises) {
    if (!duration) break;
    const previous = breakpoints.at(-1);
    const from = previous?.to ?? time;
    const to = previous ? from + duration : (endTime ?? from + duration);
    breakpoints.push({ ...place, from, to });
  }
  return breakpoints;
}

/**
 * When an interrupted workout was last seen going on: at its last point or at its last snapshot, whichever came later.
 */
export const getLastSeen = (run?: TrackableRun, snapshot?: WorkoutBackgroundState) =>
  [snapshot?.stamp ?? '', run?.lastUpdateDate ?? ''].sort().at(-1) || undefined;

/** What the workout clock would show at that moment. Once all of the plan is over, it stands. */
export const getClockAt = (snapshot: WorkoutBackgroundState, moment: string) =>
  Math.min(snapshot.currentTime + getElapsedSeconds(snapshot.stamp, moment), getPlannedEnd(snapshot));

/**
 * The snapshot as it would be taken now, at least `leastMs` after the last one, even if the phone's clock has been set
 * back since. After 10.3 seconds the workout clock has gone on by 10, and the rest counts for the next snapshot. Once
 * all of the plan is over, the snapshot is from that moment.
 */
export function moveOn(snapshot: WorkoutBackgroundState, leastMs: number): WorkoutBackgroundState {
  const now = new Date();
  const passedMs = Math.max(getElapsed(snapshot.stamp, now.toISOString()), leastMs);
  const seconds = Math.floor(passedMs / 1000);
  const left = getPlannedEnd(snapshot) - snapshot.currentTime;
  const stamp = seconds > left ? addSeconds(snapshot.stamp, left) : subMilliseconds(now, passedMs % 1000);
  return {
    ...snapshot,
    currentTime: snapshot.currentTime + Math.min(seconds, left),
    stamp: stamp.toISOString(),
  };
}

/** When the last exercise of the plan is over; never when the current one has no end of its own. */
export const getPlannedEnd = ({ breakpoints }: Pick<WorkoutBackgroundState, 'breakpoints'>) =>
  breakpoints.at(-1)?.to ?? Number.POSITIVE_INFINITY;

/**
 * The exercise at which the workout stands at that time. In the middle of an exercise, `endTime` says when it ends. If
 * one has just ended, this is the place after it, where the next one is to begin. Undefined if the workout stays where
 * it is.
 */
export function findPlannedStage(
  breakpoints: readonly WorkoutBreakpoint[],
  time: number,
): (WorkoutStage & { endTime?: number }) | undefined {
  const current = breakpoints.find(({ to }) => time < to);
  if (current && current.from < time) {
    return { index: current.index, section: current.section, endTime: current.to };
  }
  const last = breakpoints.findLast(({ to }) => to <= time);
  return last && { index: last.index + 1, section: last.section };
}
