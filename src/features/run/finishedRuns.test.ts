import { createServer } from 'node:http';
import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { Platform } from 'react-native';
import { call, fork, race, take, takeEvery } from 'typed-redux-saga';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { changeBaseUrl, setAuthorizationHeader } from '@/api/apiClient';
import type { ServedPlan } from '@/api/replies';
import { configStore } from '@/app/store';
import { modifyConfig } from '@/config/config';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { networkSaga } from '@/device/network/networkSaga';
import { historySaga } from '@/features/history/historySaga';
import { streakActionsSaga } from '@/features/streaks/streakActionsSaga';
import { handleWorkoutCleanUp } from '@/features/workout/handleWorkoutCleanUp';
import type { HistoryWorkoutDetail, HistoryWorkoutItem } from '@/records/history';
import type { PlanDay } from '@/records/plan';
import type { CurrentRunResult } from '@/records/run';
import type { Fault as KnownFault } from '../../../server/frame/faults';
import { signUp } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneHealth } from '../../../test/phone/health';
import { phoneNetwork } from '../../../test/phone/network';
import { phoneStorage } from '../../../test/phone/storage';
import { recordTrack } from '../../../test/recordedTrack';
import { runSagas } from './runSagas';

type Fault = Partial<KnownFault>;

let dispatched: UnknownAction[] = [];

/** Of the app's workflows, those that a finished run passes through. */
vi.mock('@/app/rootSaga', () => ({
  *rootSaga() {
    yield* race({ app: call(runApp), isOver: take(endApp) });
  },
}));

function* runApp() {
  yield* fork(function* () {
    while (true) dispatched.push(yield* take('*'));
  });
  yield* take(actions.app.rehydrate);
  for (const workflow of [networkSaga, historySaga, runSagas, streakActionsSaga]) yield* fork(workflow);
  yield* takeEvery(actions.app.setLaunched, () => call(handleWorkoutCleanUp));
}

const endApp = createAction('END_APP');
/** Those that were started. One that was left running would write into the storage of the next one. */
let running: Pick<ReturnType<typeof configStore>, 'store' | 'whenStored'>[] = [];

async function endApps() {
  // An app that can't store anything would try again in the next test.
  phoneStorage.refusesWrites = false;
  for (const { store } of running) store.dispatch(endApp());
  await Promise.all(running.map(({ whenStored }) => whenStored()));
  running = [];
}

/** How long Save waits for storage. */
let storing = 5000;

/**
 * The app waits for half a second while the screens of a run slide away. Here there are none, so that wait is left out.
 */
vi.mock('typed-redux-saga', async (load) => {
  const effects = await load<typeof import('typed-redux-saga')>();
  return {
    ...effects,
    delay: (time: number) => effects.delay(time === 500 ? 0 : time === 5000 ? storing : time),
  };
});

let backend: Awaited<ReturnType<typeof startBackend>>;
let person: Awaited<ReturnType<typeof signUp>>;

beforeAll(async () => {
  backend = await startBackend({ now: () => new Date() });
  modifyConfig({ GOOGLE_MAPS_BASE_URL: `${backend.url}/maps/api/`, GOOGLE_API_KEY: 'local' });
});
afterAll(() => backend.close());

beforeEach(async () => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('ios');
  phoneStorage.reset();
  phoneNetwork.reset();
  phoneHealth.reset();
  dispatched = [];
  changeBaseUrl(backend.url);
  person = await signUp(backend.url, `${crypto.randomUUID()}@example.org`);
  setAuthorizationHeader(person.idToken);
});
afterEach(async () => {
  await endApps();
  vi.useRealTimers();
  vi.restoreAllMocks();
  backend.context.faults.clear();
});

/** The queue needn't pause any longer after what has failed. */
function reconnect() {
  phoneNetwork.report(false);
  phoneNetwork.report(true);
}

/** Starts the app with what is stored on the phone. */
async function start(isConnected = true) {
  phoneNetwork.reset(isConnected);
  const app = configStore();
  running.push(app);
  const { store, whenRestored, whenStored } = app;
  await whenRestored;
  if (isConnected) reconnect();
  const { getState, dispatch } = store;
  dispatch(actions.session.setSessionToken(person.idToken, person.refreshToken));
  dispatch(actions.user.updateUserProfileData({ code: person.code, weight: 70 }));
  // Somebody without a goal is asked for one on the way out of a run.
  dispatch(actions.streaks.setStreakData({ streakGoal: 4 }));
  dispatch(actions.permissions.setPermissionStatus('watch_health', 'granted'));
  dispatch(actions.navigation.setNavigationReady());
  dispatch(actions.app.setLaunched(true));
  return {
    ...store,
    whenStored,
    getResult: () => getState().run.currentRunResults,
    /** The elevations have come, and the summary lets the run be saved. */
    whenReady: () =>
      vi.waitFor(() => {
        expect(Object.values(getState().run.processedRuns)[0]?.isProcessedPath).toBe(true);
        expect(selectors.run.isElevationReady(getState())).toBe(true);
      }),
    /** Presses the button, and waits until the summary is left or the button is there again. */
    async save() {
      dispatch(actions.run.saveActiveWorkout({ effort: 7, notes: 'Windy' }));
      await vi.waitFor(() => expect(getState().ui.onSync.workoutSave?.loading).toBe(false));
    },
    whenLeft: () => vi.waitFor(() => expect(getState().run.currentRunResults).toBeUndefined()),
    whenSent: () => vi.waitFor(() => expect(getState().network.cachedNetworkActions).toEqual([])),
  };
}

type App = Awaited<ReturnType<typeof start>>;

const metres = 470;
const seconds = 120;

/** Two minutes over a hill. */
function run({ dispatch }: App) {
  const track = recordTrack(new Date(Date.now() - seconds * 1000));
  dispatch(actions.run.prepareForARun());
  dispatch(actions.location.startTracking());
  dispatch(actions.location.updateTrackableRun({ started: true }));
  for (const [index, location] of track.entries()) {
    const distance = (metres * (index + 1)) / track.length;
    dispatch(actions.location.updateTrackableRunLocation({ location, distance, elevationGain: 1 }));
  }
  return track;
}

async function runFreely(app: App) {
  const track = run(app);
  const trackable = { id: 'freeRun', coachable: false, startDistance: 0, startElevationGain: 0 };
  app.dispatch(actions.location.createTrackable(trackable));
  app.dispatch(actions.freeRun.setStarted(true));
  app.dispatch(actions.freeRun.setTime(seconds));
  await app.whenStored();
  return track;
}

async function finishFreeRun() {
  const app = await start();
  const track = await runFreely(app);
  app.dispatch(actions.run.handleFreeRunResults());
  await app.whenReady();
  return { app, track };
}

/** Ends a workout of the plan. It had two exercises of a minute each. */
async function finishWorkout({
  app = undefined as App | undefined,
  mode = 'outdoor' as 'outdoor' | 'treadmill',
  hasPlan = true,
  isPlanOver = false,
  isDayKnown = true,
} = {}) {
  app ??= await start();
  const { data: plan } = await ask<{ data: ServedPlan }>('/api/plan');
  const planId = hasPlan ? plan.id : undefined;
  const days = plan.weeks.flatMap((week) => week.days as { id: number; type: string }[]);
  const position = days.findIndex(({ type }) => type === 'workout');
  const workoutId = isDayKnown ? days[position]?.id : 999_999;
  const place = { week: Math.floor(position / 7), day: position % 7 };
  const day: PlanDay = {
    key: '',
    type: 'workout',
    status: 'pending',
    activityType: 'planRun',
    workouts: {},
  };
  const week = Array.from({ length: 7 }, () => day);
  const currentPlan = isPlanOver ? 4711 : planId;
  if (currentPlan) app.dispatch(actions.workoutsPlan.setWorkouts([week, week], currentPlan, 0));

  const attributes = {
    name: 'Easy run',
    device: 'app',
    mode,
    workoutId,
    planId,
    ...place,
  } as const;
  const track = run(app);
  const half = track.length / 2;
  app.dispatch(
    actions.workouts.setCurrentWorkout({
      workout: [],
      attributes,
      status: 'pending',
      activityType: 'planRun',
      runType: 'run',
      length: 2,
      isCompleted: true,
    }),
  );
  for (const path of [track.slice(0, half), track.slice(half)]) {
    const times = { start: path[0]?.day_time ?? '', end: path.at(-1)?.day_time ?? '' };
    const result = { times, distance: 240, trackingTime: 60, elevationGain: 20, avgSpeed: 4 };
    app.dispatch(actions.workouts.addWorkoutResults(result));
  }
  app.dispatch(actions.workouts.setTimerValue(150));
  app.dispatch(actions.run.handlePlanRunResults());
  await app.whenReady();
  const isTicked = () =>
    app.getState().workoutsPlan.workouts?.[place.week]?.[place.day]?.status === 'completed';
  return { app, track, half, place, isTicked };
}

const ask = async <Reply>(path: string) =>
  (await backend.call<Reply>('GET', path, undefined, person.idToken)).body;
const getHistory = () => ask<HistoryWorkoutItem[]>('/api/plan/history');
async function getSavedRuns() {
  const workouts = await getHistory();
  const details = await Promise.all(
    workouts.map(({ id }) => ask<HistoryWorkoutDetail>(`/api/workouts/${id}`)),
  );
  return details.flatMap(({ runs }) => runs);
}
const ofType = (type: string) => dispatched.filter((action) => action.type === type);

describe('a free run', () => {
  it('reaches the history as it was run, and leaves nothing behind', async () => {
    const app = await start();
    const track = await runFreely(app);
    app.dispatch(actions.run.handleFreeRunResults());
    app.dispatch(actions.run.handleFreeRunResults());
    const raw = { distance: metres, trackingTime: seconds, elevation_gain: 6, calories: 31 };
    expect(app.getResult()).toMatchObject({ raw, totalTime: seconds });
    await app.whenReady();
    expect(app.getResult()).toMatchObject({ formated: { elevation: '14 m', distance: '0.47 km' } });

    await app.save();
    await app.whenSent();
    expect(await getHistory()).toMatchObject([
      {
        type: 'freeRun',
        distance: metres,
        time_spent: seconds,
        elevation_gain: 14,
        effort: 7,
        notes: 'Windy',
      },
    ]);
    await vi.waitFor(() => expect(app.getState().history.workouts).toMatchObject([{ distance: metres }]));
    expect(await getSavedRuns()).toMatchObject([{ points: track, calories: 31, mode: 'outdoor' }]);
    expect(phoneHealth.workouts).toMatchObject([{ distance: metres, activityType: 37, points: [track] }]);
    expect(ofType('freeRun/afterSavedRun')).toMatchObject([{ payload: { totalTime: seconds } }]);
    const { run, location, freeRun } = app.getState();
    expect([run.currentRunResults, location.trackableRun, freeRun.time]).toEqual([undefined, undefined, 0]);
  });

  it('with a break is as long in the history as on its summary', async () => {
    const app = await start();
    await runFreely(app);
    vi.useFakeTimers({ toFake: ['Date'] });
    const pass = (time: number) => vi.setSystemTime(Date.now() + time * 1000);
    app.dispatch(actions.freeRun.setPaused(true));
    pass(300);
    app.dispatch(actions.freeRun.setPaused(false));
    pass(10);
    app.dispatch(actions.freeRun.incrementTimer());
    app.dispatch(actions.run.handleFreeRunResults());
    expect(app.getResult()).toMatchObject({ formated: { trackingTime: '02:10' } });
    await app.whenReady();
    await app.save();
    await app.whenSent();
    expect(await getHistory()).toMatchObject([{ time_spent: 130 }]);
    expect(await getSavedRuns()).toMatchObject([{ total_time: 130 }]);
  });

  it('counts no climb when the phone believes for a moment to be on a mountain', async () => {
    const app = await start();
    const track = await runFreely(app);
    const last = track.at(-1);
    if (!last) throw new Error('There is a track');
    for (const location of [{ ...last, latitude: 46.55, longitude: 8.1 }, last]) {
      app.dispatch(actions.location.updateTrackableRunLocation({ location, distance: metres }));
    }
    app.dispatch(actions.run.handleFreeRunResults());
    await app.whenReady();
    expect(app.getResult()).toMatchObject({ formated: { elevation: '14 m' } });
  });

  const forgetOneHeight = () => {
    const { getElevations } = Api;
    vi.spyOn(Api, 'getElevations').mockImplementation(async (path) => {
      const reply = await getElevations(path);
      Object.assign(reply.data.results, [null]);
      return reply;
    });
  };
  const disturbMaps = (fault: Fault) => () => backend.context.faults.add({ path: '/maps/api/*', ...fault });

  it.each([
    ['until the elevation service can be reached', disturbMaps({ lost: 'request' }), '14 m'],
    ['when the elevation service refuses to answer', disturbMaps({ status: 403 }), '6 m'],
    ['when the elevation service has no height for one place', forgetOneHeight, '6 m'],
  ])('keeps the climb that the phone has measured %s', async (_, disturb, known) => {
    disturb();
    const { app } = await finishFreeRun();
    expect(app.getResult()).toMatchObject({ formated: { elevation: '6 m' } });
    backend.context.faults.clear();
    phoneNetwork.report(false);
    phoneNetwork.report(true);
    await app.whenReady();
    expect(app.getResult()).toMatchObject({ formated: { elevation: known } });
    await app.save();
    expect(await getHistory()).toMatchObject([{ elevation_gain: Number.parseInt(known, 10) }]);
  });

  it('stays on its summary when the server refuses it, and is saved once when it is tried again', async () => {
    const { app, track } = await finishFreeRun();
    backend.context.faults.add({ path: '/api/v2/workouts', times: 1, status: 400 });
    await app.save();
    expect(ofType('ui/handleError')).toMatchObject([
      { payload: { fallback_message: 'unexpected_save_run' } },
    ]);
    expect(phoneHealth.workouts).toEqual([]);
    await app.whenStored();

    const later = await start();
    expect(later.getResult()).toMatchObject({ totalTime: seconds });
    await later.whenReady();
    await later.save();
    await later.whenSent();
    expect(await getSavedRuns()).toMatchObject([{ distance: metres, points: track }]);
    expect(phoneHealth.workouts).toHaveLength(1);
  });

  it('is sent only when the phone has stored its end, so that it isn’t saved twice after a kill', async () => {
    const app = await start();
    await runFreely(app);
    let storeAll = () => {};
    const whenOpen = new Promise<void>((resolve) => {
      storeAll = resolve;
    });
    phoneStorage.delay = () => whenOpen;
    app.dispatch(actions.run.handleFreeRunResults());
    await app.whenReady();
    const whenSaved = app.save();
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(await getHistory()).toEqual([]);
    storeAll();
    await whenSaved;
    expect(await getHistory()).toHaveLength(1);
  });

  it.each([
    ['is sent all the same by a phone that can store nothing', {}, 1],
    ['stays on its summary when such a phone has no connection either', { lost: 'request' } as const, 0],
  ])('%s', async (_, fault, saved) => {
    storing = 50;
    const { app } = await finishFreeRun();
    phoneStorage.refusesWrites = true;
    app.dispatch(actions.run.updateCurrentRunResults({ effort: 6 }));
    backend.context.faults.add({ path: '/api/v2/workouts', ...fault });
    await app.save();
    expect(await getHistory()).toHaveLength(saved);
    expect(Boolean(app.getResult())).toBe(saved === 0);
    storing = 5000;
  });

  it('sends its points later when they got lost, even after a restart', async () => {
    const { app, track } = await finishFreeRun();
    backend.context.faults.add({ path: '/api/v2/runs/*', lost: 'request', times: 1 });
    await app.save();
    expect(await getSavedRuns()).toMatchObject([{ distance: metres, points: [] }]);
    expect(ofType('ui/handleError')).toEqual([]);
    await app.whenStored();

    await (await start()).whenSent();
    expect(await getSavedRuns()).toMatchObject([{ points: track }]);
  });

  it('goes to the queue when the server is at fault, and is sent without a new connection', async () => {
    const { app, track } = await finishFreeRun();
    backend.context.faults.add({ path: '/api/v2/workouts', times: 2, status: 503 });
    await app.save();
    await app.whenLeft();
    expect(app.getState().ui.alerts).toMatchObject([
      {
        type: 'default',
        title: 'Your activity is kept on this phone',
        body: 'It will be sent as soon as possible.',
      },
    ]);
    vi.useFakeTimers({ now: Date.now() + 60_000, toFake: ['Date'] });
    app.dispatch(actions.app.refreshHome());
    await app.whenSent();
    expect(await getSavedRuns()).toMatchObject([{ distance: metres, points: track }]);
    expect(app.getState().ui.alerts).toEqual([]);
  });

  it('is whole at every moment at which the app can be killed', async () => {
    const app = await start();
    const track = await runFreely(app);
    const sentPoints = backend.context.store.table('runPoints');
    const moments = new Map<string, boolean>();
    phoneStorage.delay = async () => {
      const rows = JSON.stringify(phoneStorage.rows);
      moments.set(rows, moments.get(rows) ?? sentPoints.all(person.code).length > 0);
    };
    app.dispatch(actions.run.handleFreeRunResults());
    await app.whenReady();
    await app.save();
    await app.whenSent();
    await app.whenStored();
    expect(new Set(moments.values()).size).toBe(2);

    for (const [rows, isSent] of moments) {
      await endApps();
      phoneStorage.reset(JSON.parse(rows));
      const { getState, getResult, whenReady, save, whenLeft, whenSent } = await start();
      const { location, network } = getState();
      if (getResult()?.isSaved) {
        await whenLeft();
      } else if (getResult()) {
        expect(location.trackableRun).toBeUndefined();
        await whenReady();
        await save();
      } else if (!isSent) {
        // Either the run hasn't ended yet, or it has been saved, and its points still wait in the queue.
        const queue = network.cachedNetworkActions.map(({ action }) => action);
        const waiting = queue.find(actions.run.saveRunningPoints.match);
        expect(waiting?.payload.points[0] ?? location.trackableRun?.path).toEqual(track);
      }
      await whenSent();
    }
    expect(await getSavedRuns()).toMatchObject([{ points: track }]);
  });
});

describe('a workout of the plan', () => {
  it.each([
    ['ticks off its day', false, true],
    ['ticks off no day of the next plan', true, false],
  ])('has a section for each exercise, and %s', async (_, isPlanOver, ticks) => {
    const { app, track, half, isTicked } = await finishWorkout({ isPlanOver });
    await app.save();
    expect(isTicked()).toBe(ticks);
    await app.whenSent();
    expect(await getHistory()).toMatchObject([{ type: 'trainingPlan', time_spent: 150, distance: 480 }]);
    expect(await getSavedRuns()).toMatchObject([
      { distance: 240, total_time: 60, pace: '4', points: track.slice(0, half) },
      { points: track.slice(half) },
    ]);
    await app.whenLeft();
  });

  it('is saved as a free run when the server no longer knows its day', async () => {
    const { app, isTicked } = await finishWorkout({ isDayKnown: false });
    await app.save();
    expect(await getHistory()).toMatchObject([{ type: 'freeRun', distance: 480 }]);
    expect(isTicked()).toBe(false);
    expect(ofType('workoutsPlan/checkPlanStatus')).toHaveLength(1);
    expect(ofType('freeRun/afterSavedRun')).toEqual([]);
  });

  it('stays on its summary while there is no plan', async () => {
    const { app } = await finishWorkout({ hasPlan: false });
    await app.save();
    expect(ofType('ui/handleError')).toHaveLength(1);
    expect(app.getResult()).toMatchObject({ totalTime: 150 });
    expect(await getHistory()).toEqual([]);
  });
});

describe('without internet', () => {
  const loseConnection = () => {
    for (const path of ['/api/v2/*', '/maps/*']) backend.context.faults.add({ path, lost: 'request' });
    phoneNetwork.report(false);
  };

  it('several runs are kept, even over a restart, and arrive unchanged and in their order', async () => {
    const first = await start();
    loseConnection();
    const track = await runFreely(first);
    first.dispatch(actions.freeRun.addSplit({ distance: 400, speedMS: 4, duration: 100 }));
    first.dispatch(actions.run.handleFreeRunResults());
    await first.whenReady();
    await first.save();
    await first.whenLeft();
    expect(first.getState().ui.alerts).toMatchObject([{ title: 'Your activity is kept on this phone' }]);

    const workout = await finishWorkout({ app: first, mode: 'treadmill' });
    first.dispatch(actions.run.updateRunRawData({ distance: 512 }, 'metric'));
    await first.save();
    await first.whenLeft();
    expect([workout.isTicked(), phoneHealth.workouts]).toEqual([true, []]);
    await first.whenStored();

    const later = await start(false);
    const lastTrack = await runFreely(later);
    later.dispatch(actions.run.handleFreeRunResults());
    await later.whenReady();
    await later.save();
    await later.whenLeft();
    const requests = vi.spyOn(backend.context.faults, 'take');
    backend.context.faults.clear();
    phoneNetwork.report(true);
    await later.whenSent();
    const inOrder = requests.mock.calls.map(([, path]) => path.split('/')[3]);
    const saves = inOrder.filter((path = '') => ['workouts', 'runs'].includes(path));
    expect(saves).toEqual(['workouts', 'workouts', 'workouts', 'runs', 'runs']);

    const ofRunner = { effort: 7, notes: 'Windy' };
    const splits = [{ distance: 400 }, { distance: 70 }];
    expect((await getHistory()).toSorted((a, b) => a.id - b.id)).toMatchObject([
      { type: 'freeRun', distance: metres, elevation_gain: 14, splits, ...ofRunner },
      { type: 'trainingPlan', distance: 512, ...ofRunner },
      { type: 'freeRun', distance: metres, ...ofRunner },
    ]);
    const points = (await getSavedRuns()).map((saved) => saved.points);
    expect(points).toEqual(expect.arrayContaining([track, lastTrack]));
    expect(phoneHealth.workouts).toMatchObject([
      { distance: metres },
      { distance: 512 },
      { distance: metres },
    ]);
    const { week, day } = workout.place;
    expect(later.getState().workoutsPlan.workouts?.[week]?.[day]?.status).toBe('completed');
    expect(ofType('streaks/refreshStreaks')).toHaveLength(3);
    // Each is reported with its own figures, though no summary is open any more.
    const events = dispatched.filter(actions.workouts.handleActivityFinishedEvent.match);
    expect(events.map(({ payload }) => payload.result?.raw?.distance)).toEqual([metres, 512, metres]);
  });

  it.each(['firstRun', 'assessmentRun'] as const)('the %s waits on its summary', async (activityType) => {
    const { app } = await finishWorkout();
    const result = app.getResult() as CurrentRunResult;
    app.dispatch(actions.run.setCurrentRunResults({ ...result, activityType }));
    loseConnection();
    await app.save();
    expect(app.getResult()).toMatchObject({ activityType, totalTime: 150 });
    expect(app.getState().network.cachedNetworkActions).toEqual([]);
    expect(app.getState().ui.alerts).toMatchObject([
      { title: 'Your activity is kept on this phone', body: 'No Internet connection' },
    ]);
  });

  it('a run is either on its summary or in the queue whenever the app is killed', async () => {
    const { app } = await finishFreeRun();
    loseConnection();
    const moments = new Set<string>();
    phoneStorage.delay = async () => void moments.add(JSON.stringify(phoneStorage.rows));
    await app.save();
    await app.whenLeft();
    await app.whenStored();
    expect(moments.size).toBeGreaterThan(1);
    for (const rows of [...moments, JSON.stringify(phoneStorage.rows)]) {
      phoneStorage.reset(JSON.parse(rows));
      phoneNetwork.reset(false);
      const { store, whenRestored } = configStore();
      await whenRestored;
      const { network } = store.getState();
      const places = [selectors.run.needsSaving(store.getState()), network.cachedNetworkActions[0]];
      expect(places.filter(Boolean)).toHaveLength(1);
    }
  });

  it('a run is saved once when the server got it but its answer was lost', async () => {
    const { app, track } = await finishFreeRun();
    backend.context.faults.add({ path: '/api/v2/workouts', lost: 'reply', times: 1 });
    await app.save();
    await app.whenLeft();
    await app.whenSent();
    expect(await getSavedRuns()).toMatchObject([{ distance: metres, points: track }]);
    expect(phoneHealth.workouts).toHaveLength(1);
  });
});

describe('a run that waits on the phone', () => {
  /** Starts a server that answers in place of the backend, as a hotel's network or a proxy may do. */
  async function openPortal(status: number, body: string) {
    let requests = 0;
    const portal = createServer((request, response) => {
      requests += 1;
      request.resume().on('end', () => response.writeHead(status).end(body));
    });
    await new Promise<void>((resolve) => portal.listen(0, '127.0.0.1', resolve));
    return {
      enter: () => changeBaseUrl(`http://127.0.0.1:${Object(portal.address()).port}`),
      async whenAnswered() {
        await vi.waitFor(() => expect(requests).toBeGreaterThan(0));
        await new Promise((resolve) => setTimeout(resolve, 50));
        requests = 0;
      },
      leave() {
        changeBaseUrl(backend.url);
        portal.close();
        portal.closeAllConnections();
      },
    };
  }

  const refusal = '{"success":false,"error_message":"Not today"}';

  it.each<[string, number, string, number]>([
    ['nothing', 200, '', 0],
    ['an empty record', 200, '{}', 0],
    ['a page', 200, '<h1>Welcome to the Grand Hotel</h1>', 0],
    ['"OK"', 200, 'OK', 0],
    ['"Unauthorized"', 401, '401 Unauthorized', 0],
    ['"Not found"', 404, 'Not found', 0],
    ['"Bad gateway"', 502, 'Bad gateway', 0],
    ['a fault', 503, '{}', 0],
    ['a refusal', 400, refusal, 1],
    ['a refusal', 200, refusal, 1],
    ['a record', 404, '{}', 1],
  ])('outlives %s (%i), and is saved once, with its points', async (_, status, body, alerts) => {
    const { app, track, half, place } = await finishWorkout();
    const wrong = await openPortal(status, body);
    changeBaseUrl('http://127.0.0.1:1');
    await app.save();
    await app.whenLeft();

    wrong.enter();
    reconnect();
    await wrong.whenAnswered();
    await vi.waitFor(() => expect(ofType('ui/handleError')).toHaveLength(alerts));
    await app.whenStored();
    const later = await start();
    await wrong.whenAnswered();
    reconnect();
    await wrong.whenAnswered();
    wrong.leave();
    const { session, workoutsPlan } = later.getState();
    expect(session.token).toBe(person.idToken);
    expect(workoutsPlan.workouts?.[place.week]?.[place.day]?.status).toBe('completed');
    expect(ofType('ui/handleError')).toHaveLength(alerts);

    reconnect();
    await later.whenSent();
    expect(await getHistory()).toMatchObject([{ type: 'trainingPlan', distance: 480 }]);
    const paths = [track.slice(0, half), track.slice(half)];
    expect(await getSavedRuns()).toMatchObject(paths.map((points) => ({ points })));
  });

  it.each([
    ['{}', 200, 0],
    [refusal, 400, 1],
  ])('keeps its points if the run was saved but they are answered with %s', async (body, status, alerts) => {
    const { app, track } = await finishFreeRun();
    const wrong = await openPortal(status, body);
    const { take } = backend.context.faults;
    vi.spyOn(backend.context.faults, 'take').mockImplementation((method, path) => {
      if (path === '/api/v2/workouts') wrong.enter();
      return take(method, path);
    });
    await app.save();
    await wrong.whenAnswered();
    wrong.leave();
    expect(await getSavedRuns()).toMatchObject([{ distance: metres, points: [] }]);
    await app.whenStored();
    await (await start()).whenSent();
    expect(await getSavedRuns()).toMatchObject([{ points: track }]);
    expect(ofType('ui/handleError')).toHaveLength(alerts);
  });

  it('doesn’t send its points again when the server has taken them without saying so', async () => {
    const { app, track } = await finishFreeRun();
    const { saveRunningPoints } = Api;
    const send = vi.spyOn(Api, 'saveRunningPoints').mockImplementation(async (points, id) => {
      const reply = await saveRunningPoints(points, id);
      return { ...reply, data: {} };
    });
    await app.save();
    await app.whenSent();
    expect(send).toHaveBeenCalledTimes(1);
    expect(await getSavedRuns()).toMatchObject([{ points: track }]);
  });
});

it('saves a typed-in run once, however often its form is sent', async () => {
  const app = await start();
  const raw = { distance: 5000, trackingTime: 1800, pace: 2.7, elevation_gain: 30, calories: 350 };
  const send = async () => {
    const entry = actions.run.saveManualFreeRun(raw, 1800, { effort: 4 }, '2026-03-04T07:10:00.000Z');
    app.dispatch(entry);
    await vi.waitFor(() => expect(app.getState().ui.onSync.workoutSave?.loading).toBe(false));
  };
  backend.context.faults.add({ path: '/api/v2/workouts', lost: 'reply', times: 1 });
  await send();
  await send();
  await app.whenSent();
  expect(await getHistory()).toMatchObject([{ distance: 5000, pace: 2.7, elevation_gain: 30, effort: 4 }]);
  expect(await getSavedRuns()).toMatchObject([{ mode: 'treadmill', total_time: 1800, points: [] }]);
});
