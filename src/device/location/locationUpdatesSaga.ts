import { now } from '@zuroruride/ru-duzav/time';
import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { FASTEST_SPEED } from '@/constants/run';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { followReports } from '@/core/workflows/followReports';
import { BackgroundTimerService } from '@/platform/backgroundTimer';
import { type Fix, tracker } from '@/platform/tracker';
import type { TarvoLocation, Trackable } from '@/records/run';
import { cutStep, type Step } from '@/utils/run/cutStep';
import { getElapsed } from '@/utils/run/getElapsed';
import {
  calculateDistance,
  calculateLocationElevationGain,
  createTarvoLocation,
  getSeparation,
  isCoordAccurate,
  isLeap,
} from '@/utils/run/locations';
import { getFinishedSplit } from './getFinishedSplit';
import { isFrozen, isOvertaken, isRemembered } from './oldPoints';

/** Metres a second. Places are less exact than speeds, so a drive can seem slower than `FASTEST_SPEED`. */
const slowestDrive = 10;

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
  if (step === 'drive') {
    // As after a pause, the way to the next point doesn't count.
    const lastLocation = createTarvoLocation(fix);
    yield* put(actions.location.updateTrackableRun({ offsetLastLocation: true, lastLocation }));
    return;
  }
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
 * What the position adds to the run, "drive" if it belongs to one, or undefined if it doesn't belong to a run. This
 * is a selector, so that no workflow holds the run itself: workflows would keep the thousands of points of its path in
 * memory, a new list each second, and that would take more time than all the rest.
 */
function measureStep(state: RootState, fix: Fix) {
  const run = selectors.location.getTrackableRun(state);
  if (!run?.started || run.paused || !fix.latitude || !fix.longitude) return undefined;
  if (isOvertaken(fix, run) || isFrozen(fix, run)) return undefined;
  const location = createTarvoLocation(fix);
  const { lastLocation: last } = run;
  if (last && isDrive(last, location)) {
    // Less than 100 metres can be an error of the phone, too. The next point will tell.
    return run.offsetLastLocation || isLeap(last, location, 0) ? 'drive' : undefined;
  }
  // Nobody has measured the way to the first point after a pause or a restart.
  const from = run.offsetLastLocation ? undefined : run.lastAccurateLocation;
  const to = isCoordAccurate(location) ? location : undefined;
  // A way is a step, a ride, or a leap that nobody can have made. The first point of an iPhone can be an old one, so a
  // way of more than 100 metres from there is no step.
  const isStep = from && to && !isLeap(from, to, isRemembered(run, fix) ? 0 : FASTEST_SPEED);
  const isRide = from && to && !isStep && !isLeap(from, to);
  const step = isStep && { from: from.day_time, to: to.day_time, distance: calculateDistance(from, to) };
  const distance = run.distance + (step ? step.distance : 0);
  return {
    location,
    distance,
    lastAccurateLocation: to,
    // If no step has led to the last point either, nothing proves that the runner was there. After a leap it is not
    // clear which of the two points is wrong: `withoutLeaps` finds out when the path is drawn.
    dropsLast: isRide && !run.activePace.from,
    elevationGain: isStep ? calculateLocationElevationGain(from, to) : 0,
    split: getFinishedSplit(run, distance, location),
    late: step ? cutStep(step, findBeginning(state)) : undefined,
  };
}

/**
 * Whether somebody has forgotten to end the run, and drives. One such speed alone is an error of the phone, and some
 * phones are wrong about all speeds, so the points have to be far apart, too.
 */
const isDrive = (from: TarvoLocation, to: TarvoLocation) =>
  Math.min(from.speed, to.speed) > FASTEST_SPEED &&
  getSeparation(from, to) > (slowestDrive * getElapsed(from.day_time, to.day_time)) / 1000;

/**
 * When the last exercise ended and the present one began, by the clock that dates the points. If the phone's clock was
 * set back since, every point would seem to lie before that moment, so this is undefined.
 */
function findBeginning(state: RootState) {
  const { onPath, onPhone } = selectors.workouts.getWorkoutResults(state).at(-1)?.noticedAt ?? {};
  return onPhone && Date.parse(onPhone) <= now().getTime() ? onPath : undefined;
}

const isCovered = (trackable: Trackable | undefined, distance: number) =>
  trackable?.startDistance !== undefined &&
  trackable.distanceLimit !== undefined &&
  !trackable.endDate &&
  trackable.startDistance + trackable.distanceLimit <= distance;
