import type {
  CurrentWorkoutSection,
  WorkoutBackgroundState,
  WorkoutBreakpoint,
  WorkoutStage,
} from '@/records/workout';
import { getElapsed, getElapsedSeconds } from '@/utils/run/getElapsed';

/*
 * While nobody looks at the app, nothing ticks. Where the workout stands then follows from a plan of the exercises
 * that end by themselves, and from the time that has passed since the plan was made.
 */

/** The exercises from the current one on that end on the clock, up to the first that doesn't. */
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

/** What the workout clock would show at that moment. Once all of the plan is over, it stands. */
export const getClockAt = (snapshot: WorkoutBackgroundState, moment: string) =>
  Math.min(snapshot.currentTime + getElapsedSeconds(snapshot.stamp, moment), getPlannedEnd(snapshot));

/**
 * The same workout after at least so many milliseconds, however far the phone's clock was set back meanwhile. What is
 * left of a second counts for the next time.
 */
export function moveOn(snapshot: WorkoutBackgroundState, least: number): WorkoutBackgroundState {
  const now = new Date();
  const passed = Math.max(getElapsed(snapshot.stamp, now.toISOString()), least);
  const stamp = new Date(now.getTime() - (passed % 1000)).toISOString();
  const time = snapshot.currentTime + Math.floor(passed / 1000);
  return { ...snapshot, currentTime: Math.min(time, getPlannedEnd(snapshot)), stamp };
}

/** When the last exercise of the plan is over; never when the current one has no end of its own. */
export const getPlannedEnd = ({ breakpoints }: Pick<WorkoutBackgroundState, 'breakpoints'>) =>
  breakpoints.at(-1)?.to ?? Number.POSITIVE_INFINITY;

/**
 * The exercise that the plan has at that time. One that is under way by then keeps its end; one that is just to
 * begin is the place after the last one. Without either the workout stays where it is.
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
