import { now } from '@zuroruride/ru-duzav/time';
import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { FASTEST_SPEED } from '@/constants/run';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { followReports } from '@/core/workflows/followReports';
import { BackgroundTimerService } from '@/platform/backgroundTimer';
import { type Fix, tracker } from '@/platform/tracker';
import type { Split, TarvoLocation, Trackable, TrackableRun } from '@/records/run';
import { cutStep, type Step } from '@/utils/run/cutStep';
import { getElapsed } from '@/utils/run/getElapsed';
import {
  calculateDistance,
  calculateLocationElevationGain,
  createTarvoLocation,
  isCoordAccurate,
  isCoordsEqual,
  isLeap,
} from '@/utils/run/locations';

/**
 * Milliseconds. A position can arrive up to ten minutes after a newer one, because phones hold some back. If it seems
 * even older, the clock was set back.
 */
const longestDelay = 10 * 60_000;
/** Most positions arrive within so many milliseconds. */
const usualDelay = 500;
/** Milliseconds. When it arrives, a remembered position is at least so much older than the next one. */
const shortestMemory = 5000;

/** Makes the way of a run out of what the tracker reports. */
export const locationUpdatesSaga = followReports(listen, handleFix);

function listen(report: (fix: Fix) => void) {
  return tracker.onLocation((fix) => {
    // In a pocket, the phone may wake up for this position alone. So this is the moment for all timers that are due by
    // now.
    BackgroundTimerService.fireDueTimers();
    report(fix);
  });
}

function* handleFix(fix: Fix): SagaGenerator<void> {
  const step = yield* select(measureStep, fix);
  if (!step) return;
  const { split, late, ...update } = step;
  if (split) yield* put(actions.location.registerSplit(split));
  yield* put(actions.location.updateTrackableRunLocation(update));
  if (late) yield* call(giveBack, late);
  // The coach counts the points to know how long it has been silent. In most runs it is off.
  if (yield* select(selectors.audioCoaching.isEnabled)) yield* put(actions.audioCoaching.onTick());
  const trackable = yield* select(selectors.location.getCurrentTrackable);
  if (isCovered(trackable, step.distance)) yield* put(actions.location.completeTrackable());
}

/**
 * A point from a tunnel or a pocket can arrive when the next exercise has already begun. `late` is the part of the way
 * that was run before that. It counts for the exercise before, and not for the present one.
 */
function* giveBack(late: Step): SagaGenerator<void> {
  yield* put(actions.workouts.addLateStep(late));
  const { startDistance, startPoint } = (yield* select(selectors.location.getCurrentTrackable)) ?? {};
  if (startDistance === undefined) return;
  const path = (yield* select(selectors.location.getTrackableRun))?.path ?? [];
  const isWholeStep = path.at(-1)?.day_time === late.to;
  yield* put(
    actions.location.updateTrackable({
      startDistance: startDistance + late.distance,
      startPoint: isWholeStep ? path.length : startPoint,
    }),
  );
}

/**
 * What the position adds to the run, or undefined if it doesn't belong to one. This is a selector, so that no workflow
 * holds the run itself: workflows would keep the thousands of points of its path in memory, a new list each second, and
 * that would take more time than all the rest.
 */
function measureStep(state: RootState, fix: Fix) {
  const run = selectors.location.getTrackableRun(state);
  if (!run?.started || run.paused || !fix.latitude || !fix.longitude) return undefined;
  if (isOvertaken(fix, run) || isFrozen(fix, run)) return undefined;
  const location = createTarvoLocation(fix);
  // Nobody has measured the way to the first point after a pause or a restart.
  const from = run.offsetLastLocation ? undefined : run.lastAccurateLocation;
  const to = isCoordAccurate(location) ? location : undefined;
  // The first point of an iPhone can be an old one, so a way of more than 100 metres from there doesn't count.
  const isStep = from && to && !isLeap(from, to, isRemembered(run, fix) ? 0 : FASTEST_SPEED);
  const step = isStep && { from: from.day_time, to: to.day_time, distance: calculateDistance(from, to) };
  const distance = run.distance + (step ? step.distance : 0);
  return {
    location,
    distance,
    lastAccurateLocation: to,
    // If the way to the last point didn't count, and neither does the way from it, the runner was never there. After a
    // leap it is not clear which of the two points is wrong: `withoutLeaps` finds out when the path is drawn.
    dropsLast: from && to && !run.activePace.from && distance <= run.distance && !isLeap(from, to),
    elevationGain: isStep ? calculateLocationElevationGain(from, to) : 0,
    split: getFinishedSplit(run, distance, location),
    late: step ? cutStep(step, findBeginning(state)) : undefined,
  };
}

/**
 * When the last exercise ended and the present one began, by the clock that dates the points. If the phone's clock was
 * set back since, every point would seem to lie before that moment, so this is undefined.
 */
function findBeginning(state: RootState) {
  const { onPath, onPhone } = selectors.workouts.getWorkoutResults(state).at(-1)?.noticedAt ?? {};
  return onPhone && Date.parse(onPhone) <= now().getTime() ? onPath : undefined;
}

/**
 * Whether this position has come before, or comes after a newer one. If it was taken just now, it can't be late: the
 * last one only seems newer because the clock was set back in between.
 */
function isOvertaken({ timestamp }: Fix, { lastLocation }: TrackableRun) {
  if (!lastLocation) return false;
  const delay = Date.parse(lastLocation.day_time) - timestamp;
  const isNew = Math.abs(now().getTime() - timestamp) < usualDelay;
  return delay === 0 || (delay > 0 && delay < longestDelay && !isNew);
}

/**
 * Whether the phone has lost its place and repeats the last one, to the centimetre. If that counted as a new point, the
 * way to the next true one would look like a leap.
 */
const isFrozen = (fix: Fix, { lastAccurateLocation: last }: TrackableRun) =>
  last !== undefined && isCoordsEqual(last, fix);

/**
 * Whether the last point is a place that the phone only remembered: iPhones begin with the place where they were last.
 * For example, that point was 60 seconds old when it came, and the next one is a second old. Points that a pocket has
 * held back can look the same: two that were taken a minute apart arrive together. But then the run has already lasted
 * for that minute.
 */
function isRemembered(run: TrackableRun, fix: Fix) {
  const { activePace, delays, lastAccurateLocation: first, lastStartDate } = run;
  if (activePace.from || !delays || !first) return false;
  const moment = now();
  const aged = delays.last - (moment.getTime() - fix.timestamp);
  if (aged <= shortestMemory) return false;
  const cameTogether = fix.timestamp - Date.parse(first.day_time) - aged < usualDelay;
  return !cameTogether || aged > shortestMemory + getElapsed(lastStartDate, moment.toISOString());
}

/**
 * The split that this point ends, if any. A point ends at most one: after a long step over two marks, the next point
 * ends the second split.
 */
function getFinishedSplit(
  run: TrackableRun,
  distance: number,
  { day_time }: TarvoLocation,
): Split | undefined {
  const { splits, lastStartDate, lastAccurateLocation: last, delays } = run;
  const { currentSplit, currentDuration, threshold } = splits;
  const beyond = distance - currentSplit * threshold;
  if (beyond < 0) return undefined;
  const moment = now();
  const delay = moment.getTime() - Date.parse(day_time);
  // How long the point was held back, in a pocket for example: its delay, less the shortest one of this run.
  const wait = Math.max(delay - (delays?.shortest ?? delay), 0);
  const elapsed = currentDuration + (getElapsed(lastStartDate, moment.toISOString()) - wait) / 1000;
  // The runner has passed the mark somewhere within the last step. The pace in that step is taken for even.
  const step = distance - run.distance;
  const sinceMark =
    beyond < step
      ? (getElapsed(last?.day_time, day_time) / 1000) * (beyond / step)
      : elapsed * (beyond / (threshold + beyond));
  const duration = Math.max(Math.floor(elapsed - sinceMark), 1);
  return { distance: threshold, speedMS: threshold / duration, duration };
}

const isCovered = (trackable: Trackable | undefined, distance: number) =>
  trackable?.startDistance !== undefined &&
  trackable.distanceLimit !== undefined &&
  !trackable.endDate &&
  trackable.startDistance + trackable.distanceLimit <= distance;
