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

/** Lists of positions can overtake each other by minutes. */
const longestDelay = 10 * 60_000;
/** Milliseconds after which a position has been on its way for longer than others. */
const usualDelay = 500;
/** Milliseconds by which a remembered position is older than the one after it, at the least. */
const shortestMemory = 5000;

/** Makes the way of a run out of what the tracker reports. */
export const locationUpdatesSaga = followReports(listen, handleFix);

function listen(report: (fix: Fix) => void) {
  return tracker.onLocation((fix) => {
    // A phone that sleeps in a pocket may wake up for this alone.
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
  // The coach counts in points. Most runs have none.
  if (yield* select(selectors.audioCoaching.isEnabled)) yield* put(actions.audioCoaching.onTick());
  const trackable = yield* select(selectors.location.getCurrentTrackable);
  if (isCovered(trackable, step.distance)) yield* put(actions.location.completeTrackable());
}

/** What was run in a tunnel, or held back by a pocket, belongs to the exercise of that time, if there was one. */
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
 * What the position adds to the run, if it belongs to one. No workflow holds the run itself: it would keep thousands of
 * points in memory, each second others, and they would cost more time than all the rest.
 */
function measureStep(state: RootState, fix: Fix) {
  const run = selectors.location.getTrackableRun(state);
  if (!run?.started || run.paused || !fix.latitude || !fix.longitude) return undefined;
  if (isOvertaken(fix, run) || isFrozen(fix, run)) return undefined;
  const location = createTarvoLocation(fix);
  // Nobody has measured the way to the first point after a pause or a restart.
  const from = run.offsetLastLocation ? undefined : run.lastAccurateLocation;
  const to = isCoordAccurate(location) ? location : undefined;
  // Of a remembered place nobody can say when it was left.
  const isStep = from && to && !isLeap(from, to, isRemembered(run, fix) ? 0 : FASTEST_SPEED);
  const step = isStep && { from: from.day_time, to: to.day_time, distance: calculateDistance(from, to) };
  const distance = run.distance + (step ? step.distance : 0);
  return {
    location,
    distance,
    lastAccurateLocation: to,
    elevationGain: isStep ? calculateLocationElevationGain(from, to) : 0,
    split: getFinishedSplit(run, distance, location),
    late: step ? cutStep(step, findBeginning(state)) : undefined,
  };
}

/** When the last exercise gave way to what goes on now. On a clock that was set back since, all would lie before it. */
function findBeginning(state: RootState) {
  const { onPath, onPhone } = selectors.workouts.getWorkoutResults(state).at(-1)?.noticedAt ?? {};
  return onPhone && Date.parse(onPhone) <= now().getTime() ? onPath : undefined;
}

/** One that is as new as can be is no late one, whatever the last one says: the clock was set back in between. */
function isOvertaken({ timestamp }: Fix, { lastLocation }: TrackableRun) {
  if (!lastLocation) return false;
  const delay = Date.parse(lastLocation.day_time) - timestamp;
  const isNew = Math.abs(now().getTime() - timestamp) < usualDelay;
  return delay === 0 || (delay > 0 && delay < longestDelay && !isNew);
}

/**
 * A phone that has lost its place may go on telling the last one, to the centimetre. Taken for new, it would turn the way
 * to the next one into a leap.
 */
const isFrozen = (fix: Fix, { lastAccurateLocation: last }: TrackableRun) =>
  last !== undefined && isCoordsEqual(last, fix);

/**
 * iPhones begin with the place where they were last. It was older when it came than the point after it. So is one that a
 * pocket has held back together with the next, but then the run has gone on for as long as lies between them.
 */
function isRemembered({ activePace, lastAccurateLocation: first, lastStartDate }: TrackableRun, fix: Fix) {
  if (activePace.from || activePace.delay === undefined || !first) return false;
  const moment = now();
  const aged = activePace.delay - (moment.getTime() - fix.timestamp);
  if (aged <= shortestMemory) return false;
  const cameTogether = fix.timestamp - Date.parse(first.day_time) - aged < usualDelay;
  return !cameTogether || aged > shortestMemory + getElapsed(lastStartDate, moment.toISOString());
}

/** One at a time. A step over two marks leaves the second one to the next point. */
function getFinishedSplit(
  run: TrackableRun,
  distance: number,
  { day_time }: TarvoLocation,
): Split | undefined {
  const { splits, lastStartDate, lastAccurateLocation: last, activePace } = run;
  const { currentSplit, currentDuration, threshold } = splits;
  const beyond = distance - currentSplit * threshold;
  if (beyond < 0) return undefined;
  const moment = now();
  const delay = moment.getTime() - Date.parse(day_time);
  // A pocket has held it back for as long as it took longer than the one that came soonest.
  const wait = Math.max(delay - (activePace.shortestDelay ?? delay), 0);
  const elapsed = currentDuration + (getElapsed(lastStartDate, moment.toISOString()) - wait) / 1000;
  // Nobody knows when a mark in a tunnel was passed: the pace there is taken for even.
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
