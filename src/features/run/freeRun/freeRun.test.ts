import type { UnknownAction } from '@reduxjs/toolkit';
import { call, cancel, fork, take, takeEvery } from 'typed-redux-saga';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { configStore } from '@/app/store';
import { ActivityTypes, WorkoutStatus } from '@/constants/workout';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { locationSaga } from '@/device/location/locationSaga';
import { handleWorkoutCleanUp } from '@/features/workout/handleWorkoutCleanUp';
import { fire } from '@/overlays/callbackOrActions';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import type { PlanDay } from '@/records/plan';
import { createDayTag } from '@/utils/dates';
import { phoneApp } from '../../../../test/phone/appState';
import { phoneRunner } from '../../../../test/phone/runner';
import { phoneRunService } from '../../../../test/phone/runService';
import { phoneStorage } from '../../../../test/phone/storage';
import { phoneTracker } from '../../../../test/phone/tracker';
import { runSagas } from '../runSagas';

let dispatched: UnknownAction[] = [];

/** Of the app's workflows, those that a free run passes through. They end like a killed app. */
vi.mock('@/app/rootSaga', () => ({
  *rootSaga() {
    yield* take(actions.app.rehydrate);
    const life = yield* fork(function* () {
      yield* takeEvery('*', (action: UnknownAction) => void dispatched.push(action));
      yield* takeEvery(actions.app.setLaunched, () => call(handleWorkoutCleanUp));
      yield* fork(locationSaga);
      yield* fork(runSagas);
    });
    yield* take('KILLED');
    yield* cancel(life);
  },
}));

const dialog = vi.spyOn(GlobalDialog, 'open');
const answer = (choice: 'onPress' | 'onCancel') => fire(dialog.mock.lastCall?.[0]?.[choice]);

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2024-05-01T10:00:00Z') });
  phoneRunner.reset();
  phoneTracker.reset();
  phoneStorage.reset();
  phoneApp.goTo('active');
  dialog.mockClear();
  dispatched = [];
});
afterEach(() => {
  killApp();
  vi.useRealTimers();
});

let killApp = () => {};

/** A start of the app over what the phone holds. */
async function openApp() {
  const { store, whenRestored, whenStored } = configStore();
  dispatchService.register(store);
  await whenRestored;
  killApp = () => void store.dispatch({ type: 'KILLED' });
  store.dispatch(actions.permissions.setPermissionStatus('location', 'granted'));
  store.dispatch(actions.location.prepareTracking());
  store.dispatch(actions.app.setLaunched(true));
  await whenStored();
  return {
    dispatch: store.dispatch,
    read: <Value>(select: (state: ReturnType<typeof store.getState>) => Value) => select(store.getState()),
    async kill() {
      await whenStored();
      killApp();
      phoneTracker.reset();
    },
  };
}
type App = Awaited<ReturnType<typeof openApp>>;

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

const speed = 4;
const run = (seconds: number) => phoneRunner.run(seconds, speed);

async function startRun({ useTreadmill = false } = {}) {
  const app = await openApp();
  app.dispatch(actions.user.updateUserSettings({ useTreadmill }));
  app.dispatch(actions.freeRun.start());
  await pass(3);
  return app;
}

const getTime = (app: App) => app.read(selectors.freeRun.getTime);
const getDistance = (app: App) => app.read(selectors.location.getCurrentTrackablesMetrics).distance;
const { setPaused, tryStop } = actions.freeRun;

describe('the clock', () => {
  it('goes on in a pocket in which the phone was put before the run began', async () => {
    const app = await openApp();
    app.dispatch(actions.freeRun.start());
    expect(phoneRunService.isOn).toBe(true);
    await pass(1);
    phoneApp.goTo('background');
    await pass(1500);
    phoneApp.goTo('active');
    expect(getTime(app)).toBe(1498);
  });

  it('loses nothing to pauses and to looks at a locked phone, and shows each second', async () => {
    const app = await startRun();
    for (let look = 0; look < 20; look++) {
      phoneApp.goTo('background');
      await pass(50.7);
      phoneApp.goTo('active');
      await pass(5.7);
      app.dispatch(setPaused(true));
      await pass(31.4);
      app.dispatch(setPaused(false));
      await pass(3.6);
    }
    expect(getTime(app)).toBe(20 * 60);
    for (let second = 1; second <= 30; second++) {
      await pass(1);
      expect(getTime(app)).toBe(20 * 60 + second);
    }
  });

  it.each(['active', 'background'] as const)('goes on when the phone’s is set back, %s', async (state) => {
    const app = await startRun();
    phoneApp.goTo(state);
    await run(110);
    vi.setSystemTime(Date.now() - 3_600_000);
    await run(90);
    phoneApp.goTo('active');
    expect(getTime(app)).toBeGreaterThan(196);
  });
});

it('runs, pauses and measures although the phone could not prepare its tracker', async () => {
  const app = await openApp();
  phoneTracker.failures = 1;
  app.dispatch(actions.location.prepareTracking());
  await pass(1);
  app.dispatch(actions.freeRun.start());
  await pass(3);
  await run(100);
  app.dispatch(setPaused(true));
  await pass(60);
  expect([getTime(app), Math.round(getDistance(app))]).toEqual([100, 99 * speed]);
});

it('is not begun anew by a second press whose answer came late', async () => {
  const app = await startRun();
  await run(60);
  app.dispatch(actions.freeRun.start());
  await run(40);
  expect([getTime(app), Math.round(getDistance(app))]).toEqual([100, 99 * speed]);
});

describe('a killed run', () => {
  /** Forty minutes in a pocket; the phone is taken out two hours later. */
  async function killInPocket() {
    const app = await startRun();
    await run(60);
    phoneApp.goTo('background');
    await run(2400);
    await app.kill();
    await pass(7200);
    phoneApp.goTo('active');
    return openApp();
  }
  const resume = async () => {
    answer('onPress');
    await pass(3);
  };

  it('comes back with all its time, however long its question waits', async () => {
    const app = await killInPocket();
    phoneApp.goTo('background');
    await pass(600);
    phoneApp.goTo('active');
    await resume();
    expect(getTime(app)).toBe(2460);
    await pass(10);
    expect(getTime(app)).toBe(2470);
  });

  it('is offered however young it is', async () => {
    const app = await startRun();
    await run(4);
    await app.kill();
    await openApp();
    await resume();
    expect(dialog).toHaveBeenCalledOnce();
  });

  it('is offered until it runs again', async () => {
    let app = await killInPocket();
    answer('onPress');
    await pass(2);
    await app.kill();
    dialog.mockClear();
    app = await openApp();
    expect(dialog).toHaveBeenCalledOnce();
    await resume();
    await run(40);
    expect(getTime(app)).toBe(2500);
    expect(Math.round(getDistance(app) / speed)).toBe(2500 - 2);

    await app.kill();
    app = await openApp();
    answer('onCancel');
    await app.kill();
    dialog.mockClear();
    await openApp();
    expect(dialog).not.toHaveBeenCalled();
  });

  it.each([false, true])(
    'is gone when that was in its first count-in (treadmill: %s)',
    async (useTreadmill) => {
      const app = await openApp();
      app.dispatch(actions.user.updateUserSettings({ useTreadmill }));
      app.dispatch(actions.freeRun.start());
      await pass(2);
      await app.kill();
      await openApp();
      expect(dialog).not.toHaveBeenCalled();
    },
  );

  it('comes back on a treadmill with the time last noted, and is a run like any other', async () => {
    await startRun({ useTreadmill: true });
    await pass(600);
    phoneApp.goTo('background');
    await pass(50);
    killApp();
    await pass(7200);
    phoneApp.goTo('active');
    const app = await openApp();
    await resume();
    expect(getTime(app)).toBe(630);
    await pass(30);
    app.dispatch(tryStop());
    await pass(1);
    expect(app.read(selectors.run.getCurrentRunResult)).toMatchObject({
      totalTime: 660,
      attributes: { mode: 'treadmill' },
    });
    expect(phoneTracker.calls).not.toContain('start');
  });

  it('keeps the time of the split under way, as does one that is paused twice', async () => {
    const killed = await startRun();
    await run(230);
    await killed.kill();
    await pass(3600);
    const app = await openApp();
    await resume();
    await run(40);
    const paused = app.read(selectors.freeRun.getSplits);
    app.dispatch(setPaused(true));
    await pass(60);
    app.dispatch(setPaused(true));
    await pass(60);
    app.dispatch(setPaused(false));
    await run(240);
    const splits = app.read(selectors.freeRun.getSplits);
    expect([paused.length, splits.length]).toEqual([1, 2]);
    // After each break a few seconds pass before the way is measured again.
    for (const { duration } of splits) expect(Math.abs(duration - 1000 / speed)).toBeLessThan(10);
  });
});

it('has each of its splits, even one that ends while a killed run is counted in', async () => {
  const killed = await startRun();
  await run(250);
  await killed.kill();
  const app = await openApp();
  answer('onPress');
  await run(3);
  expect(app.read(selectors.freeRun.getSplits)).toHaveLength(1);
});

describe('Stop', () => {
  const getResult = (app: App) => app.read(selectors.run.getCurrentRunResult);
  const countLeavings = () => dispatched.filter(actions.run.leavePostRun.match).length;

  it.each([
    ['on a treadmill', true, 0],
    ['outdoors', false, 1799],
  ])('makes one result of a run %s, however often it is pressed', async (_, useTreadmill, seconds) => {
    const app = await startRun({ useTreadmill });
    await run(1800);
    app.dispatch(setPaused(true));
    app.dispatch(tryStop());
    app.dispatch(tryStop());
    await pass(1);
    app.dispatch(tryStop());
    app.dispatch(actions.freeRun.stop());
    await pass(1);
    const { totalTime, raw } = getResult(app) ?? {};
    expect([totalTime, Math.round(raw?.distance ?? 0)]).toEqual([1800, seconds * speed]);
    expect([dialog.mock.calls.length, countLeavings()]).toEqual([0, 0]);
    expect([phoneTracker.isOn, phoneRunService.isOn]).toEqual([false, false]);
  });

  it('leaves a run that no other can replace before it is saved', async () => {
    const app = await startRun();
    await run(1800);
    app.dispatch(tryStop());
    app.dispatch(actions.freeRun.start());
    await pass(5);
    expect([getResult(app)?.totalTime, getTime(app)]).toEqual([1800, 0]);
  });

  it('asks before it drops a run of less than half a minute', async () => {
    const app = await startRun();
    await run(28);
    app.dispatch(setPaused(true));
    app.dispatch(tryStop());
    answer('onCancel');
    await pass(1);
    expect(getTime(app)).toBe(29);
    app.dispatch(setPaused(true));
    app.dispatch(tryStop());
    answer('onPress');
    await pass(1);
    expect([getResult(app), countLeavings(), getTime(app)]).toEqual([undefined, 1, 0]);
    expect(phoneTracker.isOn).toBe(false);
  });

  it('makes room for the next run, however soon that is begun', async () => {
    const app = await startRun();
    await run(10);
    app.dispatch(actions.freeRun.stop());
    app.dispatch(actions.freeRun.start());
    await pass(0.5 + 3 + 7);
    expect([app.read(selectors.freeRun.isStarted), getTime(app)]).toEqual([true, 7]);
  });
});

describe('today’s workout', () => {
  const today = (activityType: PlanDay['activityType'], status?: PlanDay['status']) =>
    [[{ activityType, status } as PlanDay]] as const;
  const { ASSESSMENT_RUN, PLAN_RUN, WORKOUT_UPSELL } = ActivityTypes;

  async function openOn(weeks: ReturnType<typeof today>) {
    const app = await openApp();
    app.dispatch(actions.workoutsPlan.setWorkouts([[...weeks[0]]], 1, 0));
    return app;
  }

  it.each([
    ['an assessment', today(ASSESSMENT_RUN), false],
    ['a finished assessment', today(ASSESSMENT_RUN, WorkoutStatus.COMPLETED), true],
    ['any other run', today(PLAN_RUN), true],
  ])('decides about a free run on a day with %s', async (_, weeks, isFree) => {
    const app = await openOn(weeks);
    app.dispatch(actions.freeRun.checkIfFreeRunAvailable({ type: 'NEXT' }));
    expect(dispatched.some(({ type }) => type === 'NEXT')).toBe(isFree);
    expect(dialog).toHaveBeenCalledTimes(isFree ? 0 : 1);
  });

  it.each([
    ['is open', 300, today(PLAN_RUN), 0, true],
    ['is open, after too short a run', 299, today(PLAN_RUN), 0, false],
    ['is done', 300, today(PLAN_RUN, WorkoutStatus.COMPLETED), 0, false],
    ['is an extra one', 300, today(WORKOUT_UPSELL), 0, false],
    ['belongs to the day after the run', 300, today(PLAN_RUN), 1, false],
  ])('can be done by a saved run when it %s', async (_, seconds, weeks, daysLater, isOffered) => {
    const app = await openOn(weeks);
    const day = createDayTag();
    await pass(daysLater * 86_400);
    app.dispatch(actions.freeRun.afterSavedRun(seconds, 7, day));
    expect(dialog).toHaveBeenCalledTimes(isOffered ? 1 : 0);
    answer('onPress');
    const completions = dispatched.filter(actions.workoutsPlan.completeToday.match);
    expect(completions.map(({ payload }) => payload.convertWorkoutId)).toEqual(isOffered ? [7] : []);
  });
});
