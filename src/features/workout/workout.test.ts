// @vitest-environment happy-dom
import type { UnknownAction } from '@reduxjs/toolkit';
import { call, fork, select, take, takeEvery } from 'typed-redux-saga';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { pauseRun } from '@/app/lifecycle/pauseRun';
import { configStore } from '@/app/store';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { ExerciseTimeTracker } from '@/device/audio/ExerciseTimeTracker';
import { TarvoAudio } from '@/device/audio/TarvoAudio';
import { locationSaga } from '@/device/location/locationSaga';
import { runSagas } from '@/features/run/runSagas';
import { navigate } from '@/navigation/navigationService';
import { BottomModal } from '@/overlays/BottomModal';
import { fire } from '@/overlays/callbackOrActions';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import { vibrate } from '@/platform/haptics';
import type { PlanDay, WorkoutExercise } from '@/records/plan';
import { phoneApp } from '../../../test/phone/appState';
import { phoneTimers } from '../../../test/phone/backgroundTimer';
import { phoneBattery } from '../../../test/phone/battery';
import { phoneNotices } from '../../../test/phone/notifications';
import { phoneRunner } from '../../../test/phone/runner';
import { phoneRunService } from '../../../test/phone/runService';
import { phoneStorage } from '../../../test/phone/storage';
import { type Fix, phoneTracker } from '../../../test/phone/tracker';
import { openWorkoutPlayer } from '../../../test/workoutPlayer';
import { handleWorkoutCleanUp } from './handleWorkoutCleanUp';
import { getClockAt } from './timeAway';
import { workoutsSaga } from './workoutsSaga';

let dispatched: UnknownAction[] = [];

/** Of the app's workflows, those that a workout passes through. */
vi.mock('@/app/rootSaga', () => ({
  *rootSaga() {
    yield* fork(function* () {
      while (true) dispatched.push(yield* take('*'));
    });
    yield* take(actions.app.rehydrate);
    for (const workflow of [locationSaga, runSagas, workoutsSaga]) yield* fork(workflow);
    yield* takeEvery(actions.app.setLaunched, () => call(handleWorkoutCleanUp));
    yield* takeEvery(actions.audioCoaching.coachTrackable, startGuide);
  },
}));
vi.mock('@/navigation/navigationService');
vi.mock('@/platform/haptics');

/** All that the coach does in these tests: it starts the voice guide of an exercise. */
function* startGuide() {
  const trackable = yield* select(selectors.location.getCurrentTrackable);
  if (typeof trackable?.coachable !== 'object' || !trackable.durationLimit) return;
  ExerciseTimeTracker.trackExercise('en', 'norvale', trackable.coachable, trackable.durationLimit);
}

const exercise = (key: string, more: Partial<WorkoutExercise>): WorkoutExercise => ({
  id: 1,
  key,
  type: 'exercise',
  title: key,
  ...more,
});
const timed = (key: string, duration: number) =>
  exercise(key, { measure: 'duration', duration, needsLocation: true });
const sprint = exercise('sprint', { measure: 'distance', distance: 200, needsLocation: true });
const squats = exercise('squats', { measure: 'reps', reps: 12 });

const intervals: PlanDay = {
  id: 77,
  key: 'sp_interval_runs',
  type: 'workout',
  status: 'pending',
  activityType: 'planRun',
  week: 1,
  day: 3,
  name: 'Intervals',
  runType: 'run',
  workouts: {
    warm_up: { type: 'warm_up', exercises: [timed('fast_walking', 60)] },
    workout: { type: 'workout', exercises: [timed('running', 90), timed('rest', 30), sprint, squats] },
    cooldown: { type: 'cooldown', exercises: [timed('walking', 60)] },
  },
};

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

const { run, runUntil } = phoneRunner;

/** Starts the app with what is stored on the phone. */
async function start() {
  const { store, whenRestored, whenStored } = configStore();
  dispatchService.register(store);
  await whenRestored;
  const { dispatch, getState } = store;
  dispatch(actions.permissions.setPermissionStatus('location', 'granted'));
  dispatch(actions.navigation.setNavigationReady());
  const closePlayer = openWorkoutPlayer(store);
  const getStatus = () => selectors.workouts.getWorkoutStatus(getState());
  const getKey = () => selectors.workouts.getCurrentExercise(getState())?.key;
  return {
    ...store,
    whenStored,
    getStatus,
    getKey,
    getTime: () => getState().workouts.currentWorkoutTime,
    /** What the clock would show if somebody looked at it. In a pocket, `currentWorkoutTime` stands still. */
    getTrueTime() {
      const { backgroundState, currentWorkoutTime } = getState().workouts;
      return backgroundState ? getClockAt(backgroundState, new Date().toISOString()) : currentWorkoutTime;
    },
    getResult: () => getState().run.currentRunResults,
    async open(day = intervals) {
      dispatch(actions.workouts.openWorkout(day, undefined, true, true));
      await run(5);
    },
    /** What a runner presses who looks at the screen: the start of a section, or that the squats are done. */
    press() {
      const { started, stopped } = getStatus();
      const { index, section } = getState().workouts.currentWorkoutStage;
      if (!started) {
        dispatch(actions.workouts.setPaused(false));
        dispatch(actions.workouts.setStarted(true));
      } else if (!stopped && getKey() === squats.key) {
        dispatch(actions.workouts.tryToSetWorkoutStage(index + 1, section));
      }
    },
    async kill() {
      await whenStored();
      closePlayer();
      vi.clearAllTimers();
      phoneTimers.reset();
      phoneApp.forgetListeners();
      phoneTracker.reset();
    },
  };
}

type App = Awaited<ReturnType<typeof start>>;

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2024-05-01T10:00:00Z') });
  phoneRunner.reset();
  dispatched = [];
  phoneApp.forgetListeners();
  phoneApp.goTo('active');
  phoneTimers.reset();
  phoneTracker.reset();
  phoneStorage.reset();
  phoneNotices.reset();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** Starts the app two hours later and 5 km away, and answers the question whether to go on. */
async function restart(rows: typeof phoneStorage.rows, answer: UnknownAction = actions.workouts.recover()) {
  phoneStorage.reset(rows);
  phoneApp.goTo('active');
  await pass(7200);
  phoneRunner.place += 5000;
  const open = vi.spyOn(GlobalDialog, 'open');
  const app = await start();
  app.dispatch(actions.app.setLaunched(true));
  const { onPress, onCancel } = open.mock.lastCall?.[0] ?? {};
  expect([onPress, onCancel].flat()).toContainEqual(answer);
  app.dispatch({ ...answer });
  return app;
}

/** Starts the app a day later. It then asks what to do with the workout. */
async function startNextDay() {
  await pass(86_400);
  phoneApp.goTo('active');
  const dialog = vi.spyOn(GlobalDialog, 'open');
  const sheet = vi.spyOn(BottomModal, 'open');
  const app = await start();
  app.dispatch(actions.app.setLaunched(true));
  return {
    ...app,
    dismiss: () => fire(dialog.mock.lastCall?.[0]?.onCancel),
    keep: () => fire(sheet.mock.lastCall?.[0]?.buttonActions),
  };
}

const ofType = (type: string) => dispatched.filter((action) => action.type === type);

/** Goes on to the summary. Section breaks and squats need the runner's hand, so the phone is out for them. */
async function leadThrough(
  app: App,
  isAway: (second: number) => boolean,
  eachSecond = async (_second: number) => {},
) {
  await runUntil(app.getResult, async (second) => {
    await run(1);
    const needsHand = second > 5 && (!app.getStatus().started || app.getKey() === squats.key);
    phoneApp.goTo(isAway(second) && !needsHand ? 'background' : 'active');
    if (needsHand) app.press();
    await eachSecond(second);
  });
  return app.getState().workouts.workoutResults;
}

const never = () => false;
const always = () => true;

const looks: [string, (second: number) => boolean][] = [
  ['in front', never],
  ['in a pocket from the count-in on', always],
  ['with a look at it now and then', (second) => second % 13 < 8],
];

it.each(looks)('leads through a whole workout %s', async (_how, isAway) => {
  const app = await start();
  app.dispatch(actions.workoutsPlan.setWorkouts([], 4711, 3));
  app.dispatch(actions.workouts.openWorkout(intervals, undefined, true, true));
  const results = await leadThrough(app, isAway);
  const times = results.map(({ trackingTime }) => trackingTime);
  const sprintTime = times[3] ?? 0;
  expect(times).toEqual([60, 90, 30, sprintTime, 60]);
  // In a pocket, points come three at a time, so the end of the sprint is noticed a little late.
  expect(Math.abs(sprintTime - 67)).toBeLessThanOrEqual(2);
  const totalTime = times.reduce((sum, time) => sum + time);
  expect(app.getResult()).toMatchObject({
    totalTime,
    raw: { trackingTime: totalTime },
    attributes: { name: 'Intervals', week: 0, day: 2, workoutId: 77, planId: 4711, mode: 'outdoor' },
  });
  // The way to the first point after a break doesn't count, so a few metres are missing.
  for (const { distance, trackingTime } of results) {
    expect(Math.abs(distance - 3 * trackingTime)).toBeLessThan(10);
  }
  expect(navigate).toHaveBeenLastCalledWith('Training', { screen: 'RunSummary' });
  expect(phoneTracker.isOn).toBe(false);
  expect(phoneNotices.scheduled).toEqual([]);
});

describe('a workout that was killed', () => {
  it.each(looks)('goes on from any second %s', async (_how, isAway) => {
    const app = await start();
    app.dispatch(actions.workouts.openWorkout(intervals, undefined, true, true));
    const moments: { rows: typeof phoneStorage.rows; time: number; key?: string; distance: number }[] = [];
    await leadThrough(app, isAway, async (second) => {
      if (second % 7 > 0 || app.getResult()) return;
      await app.whenStored();
      const distance = app.getState().location.trackableRun?.distance ?? 0;
      moments.push({ rows: [...phoneStorage.rows], time: app.getTrueTime(), key: app.getKey(), distance });
    });
    await app.kill();

    expect(moments.length).toBeGreaterThan(40);
    for (const { rows, time, key, distance } of moments) {
      const later = await restart(rows);
      await run(5);
      expect([later.getKey(), later.getStatus().stopped]).toEqual([key, false]);
      // In a pocket, the last points tell until when it went on.
      expect(time - later.getTime()).toBeGreaterThanOrEqual(0);
      expect(time - later.getTime()).toBeLessThanOrEqual(isAway === never ? 0 : 3);
      expect(later.getState().location.trackableRun?.distance).toBeCloseTo(distance);
      await later.kill();
    }
  });

  it('ends its exercise in time, in a pocket and after a pause of hours', async () => {
    const app = await start();
    await app.open();
    await run(20);
    app.dispatch(actions.workouts.setPaused(true));
    await pass(600);
    app.dispatch(actions.workouts.setPaused(false));
    await run(10);
    await app.kill();

    const later = await restart(phoneStorage.rows);
    phoneApp.goTo('background');
    await run(3 + 29);
    expect(later.getKey()).toBe('fast_walking');
    await run(2);
    expect(later.getKey()).toBe('running');
    const [result] = later.getState().workouts.workoutResults;
    expect(result).toMatchObject({ trackingTime: 60 });
    expect(Math.abs((result?.distance ?? 0) - 3 * 60)).toBeLessThan(10);
  });

  it('loses no more than some seconds on a treadmill, where no point says how far it was', async () => {
    const app = await start();
    app.dispatch(actions.user.updateUserSettings({ useTreadmill: true }));
    await app.open();
    phoneApp.goTo('background');
    await pass(45);
    await app.kill();
    const later = await restart(phoneStorage.rows);
    phoneApp.goTo('background');
    await pass(3);
    expect(later.getTrueTime()).toBeGreaterThanOrEqual(35);
    await pass(25);
    expect(later.getKey()).toBe('running');
    expect(later.getState().workouts.workoutResults).toMatchObject([{ trackingTime: 60 }]);
  });

  it.each([
    ['by an empty battery', () => {}],
    // The app's code goes on, but nothing measures the run any more.
    ['with all other apps', pauseRun],
  ])('%s can be kept as it was', async (_, end) => {
    const app = await start();
    await app.open();
    await run(20);
    phoneApp.goTo('background');
    await run(75);
    const stoppedAt = Date.now();
    end();
    if (end === pauseRun) {
      await pass(86_400);
      phoneApp.goTo('active');
    }
    await app.kill();

    const later = await startNextDay();
    // While the question is open, the system takes the app's window away.
    pauseRun();
    await pass(10);
    later.dismiss();
    expect(later.getState().workouts.currentWorkout).not.toBeNull();
    later.keep();
    const { totalTime = 0, raw, endDate = '' } = later.getResult() ?? {};
    expect(Math.abs(totalTime - 95)).toBeLessThanOrEqual(3);
    expect(raw).toMatchObject({ trackingTime: totalTime, distance: expect.closeTo(95 * 3, -1) });
    expect(Math.abs(Date.parse(endDate) - stoppedAt)).toBeLessThan(5000);
  });

  it('can be dropped', async () => {
    const app = await start();
    await app.open();
    await run(20);
    phoneApp.goTo('background');
    await app.kill();
    const later = await restart(phoneStorage.rows, actions.workouts.finishWorkout(true, false));
    await pass(1);
    const { workouts, location } = later.getState();
    expect([workouts.currentWorkout, workouts.ended, location.trackableRun]).toEqual([
      null,
      false,
      undefined,
    ]);
    expect(phoneNotices.scheduled).toEqual([]);
    expect(ofType('workouts/handleActivityFinishedEvent')).toHaveLength(1);
  });
});

it('begins in a pocket where only the phone’s location wakes the app', async () => {
  const app = await start();
  app.dispatch(actions.workouts.openWorkout(intervals));
  await run(1);
  phoneApp.goTo('background');
  vi.setSystemTime(Date.now() + 30_000);
  phoneTracker.measure({ latitude: 52.5, longitude: 13.4, accuracy: 5, timestamp: Date.now() });
  await pass(0);
  expect(app.getStatus()).toMatchObject({ started: true, stopped: false });
  await run(90);
  expect([app.getKey(), app.getTrueTime()]).toEqual(['rest', 90]);
});

it('doesn’t go on without the runner if all apps are closed during the count-in', async () => {
  const app = await start();
  app.dispatch(actions.workouts.openWorkout(intervals));
  await run(1);
  phoneApp.goTo('background');
  pauseRun();
  await pass(3600);
  expect(app.getTrueTime()).toBeLessThanOrEqual(3);
});

it('doesn’t begin when it was ended during the count-in', async () => {
  const app = await start();
  app.dispatch(actions.workouts.openWorkout(intervals));
  await run(1);
  app.dispatch(actions.workouts.finishWorkout());
  await run(5);
  expect([app.getStatus().started, phoneTracker.isOn]).toEqual([false, false]);
});

it('has either a result or its exercise under way whenever the app is killed', async () => {
  const app = await start();
  await app.open();
  await run(30);
  await app.whenStored();
  const moments = new Set<string>();
  phoneStorage.delay = async () => void moments.add(JSON.stringify(phoneStorage.rows));
  app.dispatch(actions.workouts.finishWorkout());
  app.dispatch(actions.workouts.finishWorkout());
  await app.whenStored();
  await app.kill();
  expect(ofType('run/setCurrentRunResults')).toHaveLength(1);
  const found = [];
  for (const rows of [...moments, JSON.stringify(phoneStorage.rows)]) {
    phoneStorage.reset(JSON.parse(rows));
    const { getState, kill } = await start();
    const { workouts, run: finished, location } = getState();
    found.push([workouts.ended, finished.currentRunResults?.totalTime, Boolean(location.currentTrackable)]);
    await kill();
  }
  expect(found[0]).toEqual([false, undefined, true]);
  expect(found.at(-1)).toEqual([true, 30, false]);
  expect(found.filter(([ended, time]) => ended === (time === undefined))).toEqual([]);
});

it('can’t be started on a phone that saves its battery', async () => {
  const app = await start();
  const isRestricted = async (isLow: boolean) => {
    phoneBattery.saveLowBattery(isLow);
    await pass(0);
    return selectors.workouts.isWorkoutRestricted(app.getState());
  };
  expect([await isRestricted(true), await isRestricted(false)]).toEqual([true, false]);
});

it('begins at zero, whatever the workout before it has left', async () => {
  const app = await start();
  await app.open();
  await run(30);
  app.dispatch(actions.workouts.finishWorkout());
  app.dispatch(actions.run.discardRun());
  await app.open();
  await run(10);
  expect([app.getKey(), app.getTime()]).toEqual(['fast_walking', 10]);
  expect(app.getState().workouts.workoutResults).toEqual([]);
  await run(51);
  expect(app.getKey()).toBe('running');
});

it.each([
  ['in an exercise', 30, 'fast_walking', 40],
  ['between two sections', 70, 'running', 60],
])('goes on when a second press on Start is handled late, %s', async (_when, seconds, key, time) => {
  const app = await start();
  await app.open();
  await run(seconds);
  app.dispatch(actions.workouts.openWorkout(intervals));
  app.dispatch(actions.freeRun.start());
  await run(10);
  expect([app.getKey(), app.getTime()]).toEqual([key, time]);
});

it('can have one more run, which lasts until the runner ends it', async () => {
  const app = await start();
  const features = selectors.experiments.getFeatures(app.getState());
  app.dispatch(actions.experiments.setFeatures({ ...features, additional_run: true }));
  await app.open({
    ...intervals,
    workouts: {
      workout: { type: 'workout', exercises: [timed('running', 60), timed('rest', 30)] },
      cooldown: { type: 'cooldown', exercises: [exercise('stretching', { duration: 60 })] },
    },
  });
  phoneApp.goTo('background');
  await run(200);
  phoneApp.goTo('active');
  await run(1);
  expect([app.getKey(), app.getTime()]).toEqual(['sp_additional_run', 201]);
  app.dispatch(actions.workouts.tryToSetWorkoutStage(3, 0));
  expect(app.getKey()).toBe('stretching');
  expect(app.getState().workouts.workoutResults).toMatchObject([
    { trackingTime: 60 },
    { trackingTime: 30 },
    { trackingTime: 111 },
  ]);
});

it.each<[string, WorkoutExercise, string, boolean]>([
  ['pauses the last run', timed('running', 60), 'running', false],
  ['ends the workout after its last squats', squats, 'squats', true],
])('“Skip” %s', async (_what, last, key, isOver) => {
  const app = await start();
  await app.open({
    ...intervals,
    workouts: { workout: { type: 'workout', exercises: [timed('walking', 30), last] } },
  });
  await run(3);
  for (const index of [1, 2]) {
    app.dispatch(actions.workouts.tryToSetWorkoutStage(index, 0, AnalyticsEvents.NEXT_EXERCISE));
    await run(3);
  }
  expect([app.getKey(), app.getStatus().paused, Boolean(app.getResult())]).toEqual([key, !isOver, isOver]);
});

it.each([
  ['in the middle of an exercise', 10],
  ['while one was introduced', -1],
])('stands where its clock says after the phone fell asleep %s', async (_when, seconds) => {
  const app = await start();
  app.dispatch(actions.workouts.openWorkout(intervals, undefined, true, true));
  await run(5 + seconds);
  phoneApp.goTo('background');
  vi.setSystemTime(Date.now() + 100_000);
  phoneApp.goTo('active');
  await pass(0);
  const time = 100 + Math.max(seconds, 0);
  expect([app.getKey(), app.getTime()]).toEqual(['running', time]);
  await run(150 - time);
  expect([app.getKey(), app.getTime()]).toEqual(['rest', 150]);
  const [first, second] = app.getState().workouts.workoutResults;
  expect([first?.trackingTime, second?.trackingTime]).toEqual([time, 150 - time]);
  expect(second?.distance).toBeGreaterThan(3 * (150 - time) - 10);
});

it('has lasted as long as planned when the phone slept past its end on a treadmill', async () => {
  const app = await start();
  app.dispatch(actions.user.updateUserSettings({ useTreadmill: true }));
  const { warm_up, cooldown } = intervals.workouts;
  await app.open({ ...intervals, workouts: { warm_up, cooldown } });
  phoneApp.goTo('background');
  vi.setSystemTime(Date.now() + 1_200_000);
  const endDate = new Date(Date.now() - 1_200_000 + 120_000).toISOString();
  phoneApp.goTo('active');
  await pass(0);
  expect(app.getResult()).toMatchObject({ totalTime: 120, raw: { trackingTime: 120 }, endDate });
});

describe('an exercise that nobody ticks off', () => {
  const plan = (...exercises: WorkoutExercise[]): PlanDay => ({
    ...intervals,
    workouts: { workout: { type: 'workout', exercises } },
  });
  const sleep = async (seconds: number) => void vi.setSystemTime(Date.now() + seconds * 1000);

  it.each([
    ['in front', 'active', pass],
    ['in a pocket', 'background', pass],
    ['on a phone that sleeps', 'background', sleep],
  ] as const)('pauses its workout %s, from its beginning on', async (_where, place, wait) => {
    const app = await start();
    await app.open(plan(timed('running', 90), squats, timed('walking', 60)));
    phoneApp.goTo(place);
    await runUntil(() => app.getKey() === squats.key);
    const begunAt = Date.now();
    await wait(7200);
    phoneApp.goTo('active');
    await pass(1);
    expect([app.getStatus().paused, app.getTime()]).toEqual([true, 90]);
    expect(phoneRunService.isOn).toBe(wait === sleep);
    app.dispatch(actions.workouts.finishWorkout());
    const { totalTime, endDate = '' } = app.getResult() ?? {};
    expect(totalTime).toBe(90);
    expect(Math.abs(Date.parse(endDate) - begunAt)).toBeLessThan(5000);
  });

  it.each<[done: number, wait: number, time: number, seconds?: number]>([
    [0, 1200, 1200],
    [0, 86_400, 1920],
    [1, 1200, 1220],
    [1, 86_400, 1880],
    // After the last one of a section, the workout has said that it waits.
    [2, 1200, 40],
    // Paused by hand, at once or after ten seconds.
    [1, 1200, 20, 0],
    [1, 1200, 30, 10],
    // Forgotten, gone on with, and then paused by hand.
    [1, 1200, 20, 700],
  ])('lets its time count if nothing was run before: %i done, %i s', async (done, wait, time, seconds) => {
    const app = await start();
    await app.open({
      ...intervals,
      workouts: {
        warm_up: { type: 'warm_up', exercises: [squats, squats] },
        workout: { type: 'workout', exercises: [timed('walking', 1800)] },
      },
    });
    const begunAt = Date.now();
    for (let count = 0; count < done; count++) {
      await run(20);
      app.press();
    }
    if (seconds !== undefined) {
      await run(seconds);
      app.dispatch(actions.workouts.setPaused(false));
      app.dispatch(actions.workouts.setPaused(true));
    }
    phoneApp.goTo('background');
    await pass(wait);
    phoneApp.goTo('active');
    await pass(1);
    app.dispatch(actions.workouts.finishWorkout());
    const { totalTime = 0, startDate = '' } = app.getResult() ?? {};
    expect(Math.abs(totalTime - time)).toBeLessThan(5);
    expect(Math.abs(Date.parse(startDate) - begunAt)).toBeLessThan(5000);
  });

  it('lets its time count if the app was killed, too', async () => {
    const app = await start();
    await app.open(plan(squats, timed('walking', 1800)));
    phoneApp.goTo('background');
    await run(700);
    await app.kill();
    const later = await startNextDay();
    later.dismiss();
    later.keep();
    expect(later.getResult()).toMatchObject({ totalTime: 1860 });
  });

  it('leaves an add-on workout its time, without which it can’t be completed', async () => {
    const app = await start();
    await app.open({ ...plan(squats, squats), activityType: 'workoutUpsell' });
    for (const pausedAt of [600, 1200]) {
      await pass(7200);
      expect([app.getStatus().paused, app.getTime()]).toEqual([true, pausedAt]);
      app.dispatch(actions.workouts.setPaused(false));
    }
  });

  it('lets the phone sleep, even if an add-on workout was put away in the timed one before', async () => {
    const app = await start();
    await app.open({ ...plan(exercise('stretch', { duration: 60 }), squats), activityType: 'workoutUpsell' });
    phoneApp.goTo('background');
    await pass(7200);
    expect(phoneRunService.isOn).toBe(false);
    phoneApp.goTo('active');
    await pass(1);
    expect([app.getKey(), app.getStatus().paused, app.getTime()]).toEqual([squats.key, true, 60]);
  });

  it('can still be done after that, even if the app was killed', async () => {
    const app = await start();
    await app.open(plan(timed('running', 90), squats, timed('walking', 60)));
    phoneApp.goTo('background');
    await run(800);
    // In a pocket, nobody else would tell the runner.
    expect(phoneNotices.shown).toMatchObject([{ title: 'Workout paused', body: 'Up next: squats.' }]);
    await app.kill();
    const later = await restart(phoneStorage.rows);
    await run(3 + 2 + 540);
    expect([later.getKey(), later.getTime(), phoneRunService.isOn]).toEqual([squats.key, 630, true]);
    later.press();
    await run(2 + 60);
    expect(later.getResult()).toMatchObject({ totalTime: 690 });
  });
});

it.each([
  ['in a pause', (app: App) => app.dispatch(actions.workouts.setPaused(true)), 0],
  ['between two sections', () => run(40), 0],
  ['after a pause', (app: App) => app.dispatch(actions.workouts.setPaused(true)), 10],
])('ends when its clock has stopped, if somebody ends it a day later %s', async (_when, stop, more) => {
  const app = await start();
  await app.open();
  await run(20);
  await stop(app);
  const stoppedAt = Date.now();
  await pass(86_400);
  if (more) app.press();
  if (more) app.dispatch(actions.workouts.setPaused(false));
  await run(more);
  const endedAt = more ? Date.now() : stoppedAt;
  app.dispatch(actions.workouts.setPaused(true));
  app.dispatch(actions.workouts.finishWorkout());
  const { endDate = '', startDate = '', totalTime = 0 } = app.getResult() ?? {};
  expect(Math.abs(Date.parse(endDate) - endedAt)).toBeLessThan(3000);
  expect(Date.parse(endDate) - Date.parse(startDate)).toBe(totalTime * 1000);
});

it('keeps its time however often somebody looks at it', async () => {
  const app = await start();
  await app.open();
  const { time, now } = { time: app.getTrueTime(), now: Date.now() };
  for (let looks = 0; looks < 12; looks++) {
    phoneApp.goTo('background');
    await pass(3.3);
    phoneApp.goTo('active');
    await pass(1.5);
  }
  const passed = (Date.now() - now) / 1000;
  expect(passed - (app.getTrueTime() - time)).toBeLessThan(2);
});

it.each([
  ['a pause', (app: App) => app.dispatch(actions.workouts.setPaused(true))],
  [
    'an introduction',
    (app: App) =>
      app.dispatch(
        actions.workouts.tryToSetWorkoutStage(1, app.getState().workouts.currentWorkoutStage.section),
      ),
  ],
])('counts nothing of %s when the phone is put away right after it', async (_what, stop) => {
  const app = await start();
  await app.open({ ...intervals, workouts: { workout: intervals.workouts.workout } });
  await run(3);
  const time = app.getTrueTime();
  stop(app);
  await pass(1.2);
  app.dispatch(actions.workouts.setPaused(false));
  phoneApp.goTo('background');
  await pass(0.5);
  expect(app.getTrueTime()).toBe(time);
});

it('keeps its time in a pocket when timers come late, and when the phone’s clock is set back', async () => {
  const app = await start();
  await app.open();
  phoneApp.goTo('background');
  const time = app.getTrueTime();
  for (let times = 0; times < 6; times++) {
    await run(9);
    vi.setSystemTime(Date.now() + 1500);
  }
  expect(app.getTrueTime() - time).toBe(63);
  await run(5);
  vi.setSystemTime(Date.now() - 60_000);
  await run(15);
  expect(83 - (app.getTrueTime() - time)).toBeLessThanOrEqual(3);
});

/** Runs while no points come. If they are held back, all of them come at the end; otherwise they are lost. */
async function runHidden(seconds: number, isHeldBack: boolean) {
  const held: Fix[] = [];
  const measure = vi
    .spyOn(phoneTracker, 'measure')
    .mockImplementation((...fixes) => void held.push(...fixes));
  await run(seconds);
  measure.mockRestore();
  if (isHeldBack) phoneTracker.measure(...held);
}

it.each([
  ['a tunnel', 30, 'active', false, 0],
  ['a tunnel that ends in the next introduction', 21, 'active', false, 0],
  ['a tunnel longer than the next exercise', 85, 'background', false, 0],
  ['a pocket that holds back its points', 30, 'background', true, 0],
  ['such a pocket, on a phone whose clock is slow', 30, 'background', true, 20_000],
] as const)('gives an exercise its own metres after %s', async (_what, seconds, place, isHeldBack, ahead) => {
  const { deliver } = phoneTracker;
  vi.spyOn(phoneTracker, 'deliver').mockImplementation((fix) =>
    deliver({ ...fix, timestamp: fix.timestamp + ahead }),
  );
  const app = await start();
  const exercises = [timed('running', 90), timed('rest', 30), { ...sprint, distance: 300 }];
  await app.open({ ...intervals, workouts: { workout: { type: 'workout', exercises } } });
  phoneApp.goTo(place);
  await runUntil(() => app.getTrueTime() >= 70);
  await runHidden(seconds, isHeldBack);
  await runUntil(app.getResult);
  const { workoutResults } = app.getState().workouts;
  expect(workoutResults).toHaveLength(3);
  // What is run while an exercise is introduced doesn't count, unless that was in a tunnel.
  for (const { distance, trackingTime, avgSpeed } of workoutResults) {
    expect(Math.abs(distance - 3 * trackingTime)).toBeLessThan(10);
    expect(avgSpeed).toBeCloseTo(distance / trackingTime);
  }
  expect(workoutResults[2]?.distance).toBeGreaterThanOrEqual(300);
});

it.each([
  ['when the clock is set back an hour after it', 'active', 100, -3600],
  ['on a phone that sleeps past its end', 'background', 60, 600],
] as const)('gives an exercise no metres of the next one %s', async (_what, place, seconds, shift) => {
  const app = await start();
  const exercises = [timed('running', 90), { ...sprint, distance: 400 }];
  await app.open({ ...intervals, workouts: { workout: { type: 'workout', exercises } } });
  phoneApp.goTo(place);
  await runUntil(() => app.getTrueTime() >= seconds);
  vi.setSystemTime(Date.now() + shift * 1000);
  phoneRunner.place += Math.max(3 * shift, 0);
  await run(200);
  const [first, second] = app.getState().workouts.workoutResults;
  expect(first?.distance).toBeLessThan(290);
  expect(second?.distance).toBeGreaterThanOrEqual(400);
  expect(second?.distance).toBeLessThan(410);
});

it('ends an exercise of 300 m after 300 m when a pocket holds back the points around its end', async () => {
  const app = await start();
  const exercises = [sprint, sprint].map((run) => ({ ...run, distance: 300 }));
  await app.open({ ...intervals, workouts: { workout: { type: 'workout', exercises } } });
  phoneApp.goTo('background');
  await runUntil(() => (app.getState().location.trackableRun?.distance ?? 0) >= 270);
  await runHidden(30, true);
  await runUntil(app.getResult);
  for (const { distance } of app.getState().workouts.workoutResults) expect(distance).toBeCloseTo(303, -1);
});

it('gives an exercise without points no metres of the next one when the phone’s clock is fast', async () => {
  const { deliver } = phoneTracker;
  vi.spyOn(phoneTracker, 'deliver').mockImplementation((fix) =>
    deliver({ ...fix, timestamp: fix.timestamp - 60_000 }),
  );
  const app = await start();
  const exercises = [timed('running', 30), { ...sprint, distance: 300 }];
  app.dispatch(
    actions.workouts.openWorkout({
      ...intervals,
      workouts: { workout: { type: 'workout', exercises } },
    }),
  );
  await runHidden(37, false);
  await runUntil(app.getResult);
  expect(app.getState().workouts.workoutResults).toMatchObject([
    { distance: 0, trackingTime: 30 },
    { distance: expect.closeTo(301, -1) },
  ]);
});

describe('the notices on the locked screen', () => {
  const texts = () =>
    phoneNotices.scheduled.map(({ timestamp, title, body }) => [
      (timestamp - Date.now()) / 1000,
      title,
      body,
    ]);

  it('say what comes next, up to the first exercise that doesn’t end by time', async () => {
    const app = await start();
    await app.open();
    await run(10);
    phoneApp.goTo('background');
    await pass(0);
    expect(texts()).toEqual([
      [50, 'Warm-up complete', 'Up next: running.'],
      [140, 'running is complete', 'Up next: rest.'],
      [170, 'rest is complete', 'Up next: sprint.'],
    ]);
    phoneApp.goTo('active');
    await pass(0);
    expect(texts()).toEqual([]);
  });

  it('say between two sections that the workout waits, and the phone vibrates before', async () => {
    const app = await start();
    await app.open();
    vi.mocked(vibrate).mockClear();
    const seen: string[][] = [];
    const putAway = async () => {
      phoneApp.goTo('background');
      await pass(1);
      seen.push(phoneNotices.shown.map(({ title, body }) => `${title}. ${body}`));
      phoneApp.goTo('active');
      await pass(1);
      expect(phoneNotices.shown).toEqual([]);
    };
    await putAway();
    await run(62);
    expect(app.getStatus().started).toBe(false);
    expect(vibrate).toHaveBeenCalledExactlyOnceWith('notificationSuccess');
    await putAway();
    await putAway();
    app.press();
    await putAway();
    const other = await start();
    await other.open();
    await run(62);
    other.dispatch(actions.workouts.finishWorkout());
    await putAway();
    const waits = ['Workout paused. Up next: running.'];
    expect(seen).toEqual([[], waits, waits, [], []]);
  });

  it('say at the end that the workout is finished', async () => {
    const app = await start();
    await app.open({ ...intervals, workouts: { cooldown: intervals.workouts.cooldown } });
    phoneApp.goTo('background');
    await run(61);
    expect(app.getResult()).toMatchObject({ totalTime: 60 });
    expect(phoneNotices.shown).toMatchObject([
      { title: 'Cool-down complete', body: 'Your workout is finished.' },
    ]);
    expect(texts()).toEqual([]);
  });

  it('say nothing about a workout that is paused or over', async () => {
    const app = await start();
    await app.open();
    app.dispatch(actions.workouts.setPaused(true));
    phoneApp.goTo('background');
    await pass(0);
    expect(texts()).toEqual([]);
    phoneApp.goTo('active');
    app.dispatch(actions.workouts.setPaused(false));
    app.dispatch(actions.workouts.finishWorkout());
    phoneApp.goTo('background');
    await pass(20);
    expect(texts()).toEqual([]);
    expect(app.getState().workouts.backgroundState).toBeUndefined();
  });
});

describe('the voice', () => {
  let spoken: string[] = [];
  const hear = (urls: string | string[]) => {
    const names = [urls].flat().map((url) => url.replace(/.*\/|\.mp3/g, ''));
    spoken.push(names.join(', '));
  };
  beforeEach(() => {
    spoken = [];
    vi.spyOn(TarvoAudio, 'playUrls').mockImplementation(hear);
    vi.spyOn(TarvoAudio, 'queueUrl').mockImplementation(hear);
  });

  it.each([
    [
      'in front, where a new section waits for the runner',
      never,
      ['other_warmup_completed', 'name_running, duration_90'],
      ['other_workout_completed', 'name_walking, duration_60'],
    ],
    [
      'in a pocket, where one follows the other',
      always,
      ['other_warmup_completed, name_running, duration_90'],
      ['other_workout_completed', 'name_walking, duration_60'],
    ],
  ])('leads from exercise to exercise %s', async (_where, isAway, toWorkout, toCooldown) => {
    const app = await start();
    app.dispatch(actions.workouts.openWorkout(intervals, undefined, true, true));
    await leadThrough(app, isAway);
    expect(spoken).toEqual([
      'name_fast_walking, duration_60',
      ...toWorkout,
      'name_rest, duration_30',
      'name_sprint, distance_200',
      'name_squats',
      ...toCooldown,
      'other_training_session_completed',
    ]);
  });

  it('says the closing words of a first walk, and nothing cuts them off', async () => {
    const pause = vi.spyOn(TarvoAudio, 'pause');
    const app = await start();
    const walk = exercise('first_run', { measure: 'duration', duration: 600, needsLocation: true });
    await app.open({
      ...intervals,
      activityType: 'firstRun',
      pickedRunType: 'walk',
      workouts: { workout: { type: 'workout', exercises: [walk] } },
    });
    pause.mockClear();
    await run(600);
    expect(app.getResult()).toMatchObject({ runType: 'walk', totalTime: 600 });
    expect(spoken).toHaveLength(7);
    expect(spoken.at(-1)).toBe('guide_fr_walk_13');
    expect(pause).not.toHaveBeenCalled();
  });
});

describe('an add-on workout', () => {
  const addOn: PlanDay = {
    ...intervals,
    type: 'upsell',
    activityType: 'workoutUpsell',
    workouts: {
      workout: {
        type: 'workout',
        exercises: [timed('squats', 20), timed('plank', 30), timed('stretching', 300)],
      },
    },
  };

  it('goes on without location and coach, in a pocket and after a restart', async () => {
    const app = await start();
    await app.open(addOn);
    // Back within the second.
    phoneApp.goTo('background');
    phoneApp.goTo('active');
    await run(20 + 2 + 10);
    expect([app.getKey(), app.getTime()]).toEqual(['plank', 30]);
    phoneApp.goTo('background');
    await run(35);
    await app.kill();

    const later = await restart(phoneStorage.rows);
    await run(5);
    expect(later.getKey()).toBe('stretching');
    expect(later.getTime()).toBeGreaterThanOrEqual(55);
    await run(300);
    expect(ofType('workoutsPlan/saveUpsellWorkout')).toMatchObject([
      { payload: { attributes: { workoutId: 77 }, status: 'completed' } },
    ]);
    expect(ofType('location/startTracking')).toEqual([]);
    expect(ofType('audioCoaching/setEnabled')).toMatchObject([{ payload: false }]);
    expect(later.getResult()).toBeUndefined();
  });

  it('leaves nothing behind when it is called off', async () => {
    const app = await start();
    await app.open(addOn);
    app.dispatch(actions.workouts.finishWorkout(true, true, false));
    await pass(1);
    expect(app.getState().workouts.currentWorkout).toBeNull();
    expect(ofType('workouts/handleActivityFinishedEvent')).toHaveLength(1);
  });
});
