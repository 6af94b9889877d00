import type { UnknownAction } from '@reduxjs/toolkit';
import { Platform } from 'react-native';
import { fork, take } from 'typed-redux-saga';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { changeBaseUrl, removeAuthorizationHeader, setAuthorizationHeader } from '@/api/apiClient';
import type { ServedPlan } from '@/api/replies';
import { configStore } from '@/app/store';
import { actions } from '@/core/actions';
import { networkSaga } from '@/device/network/networkSaga';
import { appleWatchSaga } from '@/device/watch/appleWatchSaga';
import type { PlanDay } from '@/records/plan';
import type { AWPlanRun, AWRun } from '@/records/watch';
import { addDaysToTarvoDate } from '@/utils/dates';
import { signUp } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneNetwork } from '../../../test/phone/network';
import { phoneStorage } from '../../../test/phone/storage';
import { phoneWatch } from '../../../test/phone/watchLink';
import { watchPlanRun, watchRun } from '../../../test/watchRuns';
import { saveRunSaga } from './saveRunSaga';

let dispatched: UnknownAction[] = [];

/** Of the app's workflows, those that a run from the watch passes through. */
vi.mock('@/app/rootSaga', () => ({
  *rootSaga() {
    yield* fork(function* () {
      while (true) dispatched.push(yield* take('*'));
    });
    yield* take(actions.app.rehydrate);
    for (const workflow of [networkSaga, saveRunSaga, appleWatchSaga]) yield* fork(workflow);
  },
}));

let backend: Awaited<ReturnType<typeof startBackend>>;
let token: string;
/** A workout of the person's plan, and where it stands there. */
let planned: Awaited<ReturnType<typeof findPlannedWorkout>>;

beforeAll(async () => {
  backend = await startBackend();
  changeBaseUrl(backend.url);
});
afterAll(() => backend.close());

beforeEach(async () => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('ios');
  phoneStorage.reset();
  phoneWatch.reset();
  phoneNetwork.reset(false);
  dispatched = [];
  const person = await signUp(backend.url, `${crypto.randomUUID()}@example.org`);
  token = person.idToken;
  setAuthorizationHeader(token);
  planned = await findPlannedWorkout();
});
afterEach(() => {
  vi.restoreAllMocks();
  backend.context.faults.clear();
});

const ask = async <Reply>(path: string) => (await backend.call<Reply>('GET', path, undefined, token)).body;

const getServedPlan = async () => (await ask<{ data: ServedPlan }>('/api/plan')).data;
const findServedDays = async () => (await getServedPlan()).weeks.flatMap(({ days }) => days as ServedDay[]);

interface ServedDay {
  id: number;
  type: string;
  status: string;
}

async function findPlannedWorkout() {
  const { id: planId = 0, starts_at_local_time } = await getServedPlan();
  const startDay = starts_at_local_time.slice(0, 10);
  const days = await findServedDays();
  const firstId = Math.min(...days.map(({ id }) => id));
  const { id = 0 } = days.find((day) => day.type === 'workout' && day.id > firstId) ?? {};
  const position = id - firstId;
  return {
    planId,
    startDay,
    id,
    position,
    date: addDaysToTarvoDate(startDay, position),
    /** As long before the start of the plan as the workout comes after it. */
    mirroredDate: addDaysToTarvoDate(startDay, -position),
  };
}

/** Starts the app with what is stored on the phone. */
async function start({ hasPlan = true } = {}) {
  phoneWatch.stopListening();
  phoneNetwork.reset(false);
  const { store, whenRestored, whenStored } = configStore();
  await whenRestored;
  const getQueue = () => store.getState().network.cachedNetworkActions;
  const goOnline = async () => {
    // A new connection is a new chance for what has failed before.
    phoneNetwork.report(null);
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(getQueue()).toEqual([]));
  };
  const takePlan = () => {
    const day: PlanDay = {
      key: 'run',
      type: 'workout',
      status: 'pending',
      activityType: 'planRun',
      workouts: {},
    };
    const week = Array.from({ length: 7 }, () => day);
    store.dispatch(actions.workoutsPlan.setWorkouts([week, week], planned.planId, 0));
    store.dispatch(actions.workoutsPlan.setWorkoutsFetchDate(planned.startDay));
  };
  if (hasPlan) takePlan();
  return { ...store, whenStored, getQueue, goOnline, takePlan };
}

const sendRecord = (run: AWRun | AWPlanRun) => {
  const name = 'exercises' in run ? 'complete_plan_run' : 'complete_free_run';
  phoneWatch.report('userInfo', [{ uuid: run.uuid, [name]: run }]);
};

/** Files from the watch. Each gets an address of its own, as on a phone. */
function sendFiles(...texts: [event: string, text: string][]) {
  const files = texts.map(([event, text]) => {
    const url = `file:///inbox/${crypto.randomUUID()}.json`;
    phoneWatch.files[url] = text;
    return { url, metadata: { event, uuid: 'same for all' } };
  });
  phoneWatch.report('files', files);
}

interface SavedWorkout {
  runs: { distance: number; points: object[] }[];
}

async function getSaved() {
  const history = await ask<{ id: number }[]>('/api/plan/history');
  return Promise.all(history.map(({ id }) => ask<SavedWorkout>(`/api/workouts/${id}`)));
}

/** The requests with which runs are saved, answered or not. */
function countSaves() {
  const requests = vi.spyOn(backend.context.faults, 'take');
  return () => requests.mock.calls.filter(([, path]) => path === '/api/v2/workouts').length;
}

const ofType = (type: string) => dispatched.filter((action) => action.type === type);

describe('a run from the watch', () => {
  it('is saved with its path, and disturbs no run on the phone', async () => {
    const { getState, dispatch, goOnline } = await start();
    dispatch(actions.run.prepareForARun());
    dispatch(actions.freeRun.setStarted(true));
    const { run, freeRun, workouts, location, ui } = getState();
    sendRecord(watchPlanRun({ id: planned.id, day: planned.date }));
    await goOnline();
    const kilometre = { distance: 1000, points: [{ latitude: 52.5 }, { latitude: 52.509 }] };
    expect(await getSaved()).toMatchObject([{ runs: [kilometre, kilometre] }]);
    expect(getState()).toMatchObject({ run, freeRun, workouts, location, ui });
  });

  it.each<[string, () => Partial<AWRun>, boolean]>([
    ['one done on its day', () => ({ id: planned.id, day: planned.date }), true],
    ['one without a plan', () => ({ id: 999, day: planned.date }), false],
    ['one from before the plan', () => ({ id: planned.id, day: planned.mirroredDate }), false],
  ])('ticks off a day of the plan only if it belongs there: %s', async (_, describeRun, isOfPlan) => {
    const { getState, goOnline } = await start();
    sendRecord(watchRun(describeRun()));
    await goOnline();
    expect(await getSaved()).toHaveLength(1);
    const isDone = (day: { status: string } | null) => day?.status === 'completed';
    const days = getState().workoutsPlan.workouts?.flat() ?? [];
    expect(days.findIndex(isDone)).toBe(isOfPlan ? planned.position : -1);
    expect((await findServedDays()).some(isDone)).toBe(isOfPlan);
  });

  it('is saved once, however often and on whatever way it comes', async () => {
    const getSaves = countSaves();
    const run = watchRun();
    const sendAll = () => {
      sendRecord(run);
      sendFiles(['complete_free_run', JSON.stringify(run)], ['complete_free_run', JSON.stringify(run)]);
    };
    const first = await start();
    sendAll();
    await first.goOnline();
    sendAll();
    await vi.waitFor(() => expect(first.getQueue()).toEqual([]));
    await first.whenStored();

    const second = await start();
    sendAll();
    await second.goOnline();
    expect(getSaves()).toBe(1);
  });

  it('is saved once when it comes again while it is being saved', async () => {
    const getSaves = countSaves();
    backend.context.faults.add({ path: '/api/v2/workouts', delay: 50 });
    const { goOnline } = await start();
    const run = watchRun();
    sendRecord(run);
    const whenDone = goOnline();
    await vi.waitFor(() => expect(getSaves()).toBe(1));
    sendRecord(run);
    await whenDone;
    expect(getSaves()).toBe(1);
  });

  it('and its path are kept until the server has them', async () => {
    const getSaves = countSaves();
    const first = await start();
    backend.context.faults.add({ path: '/api/v2/workouts', status: 503, times: 1 });
    backend.context.faults.add({ path: '/api/v2/runs/*', lost: 'request' });
    sendRecord(watchRun());
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(getSaves()).toBe(1));
    phoneNetwork.report(null);
    phoneNetwork.report(true);
    await vi.waitFor(() =>
      expect(first.getQueue()).toMatchObject([{ action: { type: 'run/saveRunningPoints' } }]),
    );
    await first.whenStored();
    backend.context.faults.clear();

    const second = await start();
    await second.goOnline();
    expect(await getSaved()).toMatchObject([{ runs: [{ points: [{}, {}] }] }]);
    expect(getSaves()).toBe(2);
  });

  it('of a plan waits until there is one', async () => {
    const { goOnline, takePlan, getQueue } = await start({ hasPlan: false });
    sendRecord(watchPlanRun({ id: planned.id }));
    phoneNetwork.report(true);
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(getQueue()).toHaveLength(1);
    takePlan();
    await goOnline();
    expect(await getSaved()).toHaveLength(1);
  });

  it('waits until somebody is signed in', async () => {
    const { goOnline, getQueue } = await start();
    removeAuthorizationHeader();
    sendRecord(watchRun());
    phoneNetwork.report(true);
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(getQueue()).toHaveLength(1);
    setAuthorizationHeader(token);
    await goOnline();
    expect(await getSaved()).toHaveLength(1);
  });

  it('that the server refuses is reported once, holds up no other, and is saved when the server takes it', async () => {
    const { goOnline, getQueue } = await start();
    backend.context.faults.add({ path: '/api/v2/workouts', status: 400, times: 1 });
    const getSaves = countSaves();
    const refused = watchRun();
    sendRecord(refused);
    sendRecord(watchRun({ endDate: '2026-03-05T07:10:00.000Z' }));
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(getQueue()).toMatchObject([{ uuid: refused.uuid, isRefused: true }]));
    expect(await getSaved()).toHaveLength(1);

    backend.context.faults.add({ path: '/api/v2/workouts', status: 400, times: 1 });
    phoneNetwork.report(false);
    sendRecord(refused);
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(getSaves()).toBe(3));
    await goOnline();
    expect(await getSaved()).toHaveLength(2);
    expect(ofType('ui/handleError')).toMatchObject([
      { payload: { error: { message: 'runNotOnlineYet' }, queuedId: refused.uuid } },
    ]);
  });

  it('of a day that the server no longer knows is kept as a free run', async () => {
    const { goOnline } = await start();
    sendRecord(watchPlanRun({ id: 123_456, day: planned.date }));
    await goOnline();
    expect(await ask('/api/plan/history')).toMatchObject([{ type: 'freeRun', distance: 2000 }]);
    expect(ofType('workoutsPlan/checkPlanStatus')).toHaveLength(1);
  });
});

it('finishes the first run', async () => {
  const { goOnline } = await start({ hasPlan: false });
  const run = watchPlanRun({ activityType: 'firstRun' });
  sendRecord(run);
  await goOnline();
  expect(await getSaved()).toMatchObject([{ runs: [{ distance: 2000, points: [{}, {}, {}, {}] }] }]);
  expect(ofType('firstRun/markFirstRunCompleted')).toEqual([expect.objectContaining({ payload: run.uuid })]);
});

it('drops messages that are no runs, and keeps the runs that came with them', async () => {
  const first = await start();
  const text = JSON.stringify(watchRun());
  sendFiles(
    ['complete_free_run', text.slice(0, -40)],
    ['complete_free_run', text + text],
    ['complete_swim', text],
    ['complete_plan_run', text],
    ['complete_free_run', text],
  );
  phoneWatch.report('userInfo', [
    null,
    { breadcrumb_event: 'The battery is low' },
    { complete_free_run: { uuid: 'a' } },
    // Not everybody says how hard a run was.
    { complete_free_run: watchRun({ endDate: '2026-03-05T07:10:00.000Z', difficulty: undefined }) },
  ]);
  await vi.waitFor(() => expect(first.getQueue()).toHaveLength(2));
  await first.whenStored();
  phoneWatch.files = {};
  const refusals = ofType('app/tryLogHandledCriticalError');
  expect(refusals).toHaveLength(5);
  expect(refusals.map(({ payload }) => String(payload)).join()).not.toMatch(/latitude|52\.5/);

  const second = await start();
  await second.goOnline();
  expect(await getSaved()).toHaveLength(2);
});
