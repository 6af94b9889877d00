import type { UnknownAction } from '@reduxjs/toolkit';
import { call, cancel, fork, take, takeEvery } from 'typed-redux-saga';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { pauseRun } from '@/app/lifecycle/pauseRun';
import { configStore } from '@/app/store';
import { ActivityTypes, WorkoutStatus } from '@/constants/workout';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { locationSaga } from '@/device/location/locationSaga';
import { handleWorkoutCleanUp } from '@/features/workout/handleWorkoutCleanUp';
import { BottomModal } from '@/overlays/BottomModal';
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

/** Of the app's workflows, those that a free run passes through. "KILLED" ends them, as if the app had been killed. */
vi.mock('@/app/rootSaga', () => ({
  *rootSaga() {
    yield* take(actions.app.rehydrate);
    const life = yield* fork(function* () {
      yield* takeEvery('*', (action: UnknownAction) => void dispatched.push(action));
      yield* takeEvery([actions.app.setLaunched, actions.workouts.resumeUnfinished], () =>
        call(handleWorkoutCleanUp),
      );
      yield* fork(locationSaga);
      yield* fork(runSagas);
    });
    yield* take('KILLED');
    yield* cancel(life);
  },
}));

const dialog = vi.spyOn(GlobalDialog, 'open');
const answer = (choice: 'onPress' | 'onCancel') => fire(dialog.mock.lastCall?.[0]?.[choice]);

const sheet = vi.spyOn(BottomModal, 'open');
/**
 * The reactions of the sheet that follow each answer. `cancelActions` follow whenever it closes without "Keep
 * activity".
 */
const sheetAnswers = {
  keep: ['buttonActions'],
  delete: ['secondaryButtonCallbackOrActions', 'cancelActions'],
  close: ['cancelActions'],
} as const;
function answerSheet(choice: keyof typeof sheetAnswers) {
  for (const reaction of sheetAnswers[choice]) fire(sheet.mock.lastCall?.[0]?.[reaction]);
}

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2024-05-01T10:00:00Z') });
  phoneRunner.reset();
  phoneTracker.reset();
  phoneStorage.reset();
  phoneApp.goTo('active');
  dialog.mockClear();
  sheet.mockClear();
  dispatched = [];
});
afterEach(() => {
  killApp();
  vi.useRealTimers();
});

let killApp = () => {};

/** Starts the app with what is stored on the phone. */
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
  it('goes on when the phone is put into a pocket during the count-in', async () => {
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

  it.each(['active', 'background'] as const)('goes on when the phone’s is set back (%s)', async (state) => {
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

it('goes on when a second press on Start is handled late', async () => {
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

  it('is offered even if it has lasted a few seconds only', async () => {
    const app = await startRun();
    await run(4);
    await app.kill();
    await openApp();
    await resume();
    expect(dialog).toHaveBeenCalledOnce();
  });

  it('is offered once more when the app is killed during the new count-in', async () => {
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
  });

  it.each([
    ['outdoors', false, false],
    ['on a treadmill', true, false],
    ['on a treadmill, in a pause,', true, true],
  ])('%s is dropped by "Delete activity" alone, or kept as it was', async (_, useTreadmill, isPaused) => {
    const time = 2460;
    let app = await startRun({ useTreadmill });
    await run(60);
    phoneApp.goTo('background');
    await run(2400);
    if (isPaused) app.dispatch(setPaused(true));
    const metres = getDistance(app);
    // Killed at the question, without its window, in the count-in, and at the second question.
    for (const leave of [() => {}, pauseRun, () => answer('onPress'), () => answer('onCancel')]) {
      await app.kill();
      await pass(86_400);
      phoneApp.goTo('active');
      app = await openApp();
      leave();
    }
    answerSheet('close');
    expect(dialog).toHaveBeenCalledTimes(5);

    answer('onCancel');
    const { rows } = phoneStorage;
    answerSheet('keep');
    await pass(1);
    const { totalTime, endDate, raw, pathId = '' } = app.read(selectors.run.getCurrentRunResult) ?? {};
    const { points } = app.read(selectors.run.getProcessedRun(pathId)) ?? {};
    expect([totalTime, raw?.distance]).toEqual([time, metres]);
    expect(Date.parse(endDate ?? '') / 1000).toBeCloseTo(Date.parse('2024-05-01T10:00:03Z') / 1000 + time, 0);
    expect(points?.flat().length).toBe(useTreadmill ? 0 : time);
    expect(dispatched).toContainEqual(actions.ui.navigate('Training', { screen: 'RunSummary' }));
    await app.kill();

    phoneStorage.reset(rows);
    app = await openApp();
    answer('onCancel');
    answerSheet('delete');
    await app.kill();
    dialog.mockClear();
    await openApp();
    expect(dialog).not.toHaveBeenCalled();
  });

  it('is dropped at once when it has lasted less than half a minute', async () => {
    const app = await startRun();
    await run(29);
    await app.kill();
    await openApp();
    answer('onCancel');
    expect([sheet.mock.calls.length, phoneTracker.isOn]).toEqual([0, false]);
  });

  it('comes back as it was when somebody cleared the app away and its code went on', async () => {
    const app = await startRun();
    await run(60);
    phoneApp.goTo('background');
    await run(600);
    pauseRun();
    phoneTracker.isOn = false;
    await pass(7200);
    phoneApp.goTo('active');
    await app.kill();
    const later = await openApp();
    await resume();
    expect(getTime(later)).toBe(660);
  });

  it('doesn’t go on without the runner if the app was cleared away during the count-in', async () => {
    const app = await openApp();
    app.dispatch(actions.freeRun.start());
    await pass(1);
    phoneApp.goTo('background');
    pauseRun();
    await pass(7200);
    expect(getTime(app)).toBeLessThanOrEqual(3);
  });

  it.each([false, true])(
    'isn’t offered if the app was killed during the first count-in (treadmill: %s)',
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

  it('comes back on a treadmill with the time that was stored last, and can be finished', async () => {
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

  it('keeps the time of the split under way, even if it is paused twice afterwards', async () => {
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
  ])('makes one result %s, however late and often it is pressed', async (_, useTreadmill, seconds) => {
    const app = await startRun({ useTreadmill });
    await run(1800);
    app.dispatch(setPaused(true));
    const endDate = new Date().toISOString();
    await pass(86_400);
    app.dispatch(tryStop());
    app.dispatch(tryStop());
    await pass(1);
    app.dispatch(tryStop());
    await pass(1);
    const { totalTime, raw, ...result } = getResult(app) ?? {};
    expect([totalTime, Math.round(raw?.distance ?? 0)]).toEqual([1800, seconds * speed]);
    expect(result).toMatchObject({ endDate, timestamp: endDate });
    expect([dialog.mock.calls.length, countLeavings()]).toEqual([0, 0]);
    expect([phoneTracker.isOn, phoneRunService.isOn]).toEqual([false, false]);
  });

  it('makes a result that no new run can replace before it is saved', async () => {
    const app = await startRun();
    await run(1800);
    app.dispatch(tryStop());
    app.dispatch(actions.freeRun.start());
    await pass(5);
    expect([getResult(app)?.totalTime, getTime(app)]).toEqual([1800, 0]);
  });

  it.each([
    ['drops', 29, undefined, 1],
    ['keeps', 30, 30, 0],
  ])('%s a run of %i seconds without a question', async (_, seconds, totalTime, leavings) => {
    const app = await startRun();
    await run(seconds);
    app.dispatch(setPaused(true));
    app.dispatch(tryStop());
    app.dispatch(tryStop());
    await pass(1);
    expect([getResult(app)?.totalTime, countLeavings(), getTime(app)]).toEqual([totalTime, leavings, 0]);
    expect([dialog.mock.calls.length, phoneTracker.isOn]).toEqual([0, false]);
  });

  it('makes room for the next run, however soon that is begun', async () => {
    const app = await startRun();
    await run(10);
    app.dispatch(tryStop());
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
    app.dispatch(actions.workoutsPlan.setWorkoutsFetchDate(createDayTag()));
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
    ['is open', 300, today(PLAN_RUN), 0, 'wouldYouLike'],
    ['is open, after too short a run', 299, today(PLAN_RUN), 0, undefined],
    ['is done', 300, today(PLAN_RUN, WorkoutStatus.COMPLETED), 0, undefined],
    ['is an extra one', 300, today(WORKOUT_UPSELL), 0, undefined],
    ['was still open when the day ended', 300, today(PLAN_RUN), 1, 'wouldYouLikeEarlier'],
    ['was done when the day ended', 300, today(PLAN_RUN, WorkoutStatus.COMPLETED), 1, undefined],
  ])('can be done by a saved run when it %s', async (_, seconds, weeks, daysLater, question) => {
    const app = await openOn(weeks);
    const day = createDayTag();
    await pass(daysLater * 86_400);
    app.dispatch(actions.freeRun.afterSavedRun(seconds, 7, day));
    expect(dialog.mock.calls.map(([options]) => options?.content?.bodyKey)).toEqual(
      question ? [`freeRun:${question}`] : [],
    );
    answer('onPress');
    const completions = dispatched.filter(actions.workoutsPlan.completeToday.match);
    expect(completions.map(({ payload }) => payload)).toEqual(question ? [{ convertWorkoutId: 7, day }] : []);
  });
});
