import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { PlanDay } from '@/records/plan';
import { phoneVoice } from '../../../test/phone/cuePlayer';
import type { startStore } from '../../../test/startStore';

type Left = Parameters<typeof startStore>[1];

const day: PlanDay = {
  ...{ id: 77, key: 'sp_strides', type: 'workout', status: 'pending', activityType: 'planRun' },
  workouts: {
    workout: {
      type: 'workout',
      exercises: [{ id: 1, key: 'squats', type: 'exercise', title: '', measure: 'duration', duration: 45 }],
    },
  },
};
/** How many files the plan needs: two for its exercise, and those for any workout. */
const needed = 9;

/**
 * How the download of a file ends: true if it arrives, false if the server doesn't have it. It throws if there is no
 * internet, or no room on the phone.
 */
let receive: (file: string) => Promise<boolean>;
let tries: string[] = [];

/** Somebody who has a plan starts the app, which remembers nothing but what is stored. */
async function start(left?: Left) {
  vi.resetModules();
  const { phoneVoice: phone } = await import('../../../test/phone/cuePlayer');
  Object.assign(phone, phoneVoice);
  const { startStore } = await import('../../../test/startStore');
  const { actions } = await import('@/core/actions');
  const { audioCuesSaga } = await import('./audioCuesSaga');
  const app = startStore(audioCuesSaga, {
    session: { token: 'token' },
    user: { firstRunCompleted: true },
    workoutsPlan: { workouts: [[day]], currentLevel: 3 },
    ...left,
  });
  app.dispatch(actions.audioCues.cacheHealthCheck());
  await pass(0);
  return { ...app, actions, getStatus: () => app.getState().audioCues.cacheStatus };
}

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => {
  vi.useFakeTimers();
  phoneVoice.reset();
  tries = [];
  receive = async () => true;
  phoneVoice.download = (file) => {
    tries.push(file);
    return receive(file);
  };
});
afterEach(() => void vi.useRealTimers());

it('downloads what the plan needs, once', async () => {
  const app = await start();
  expect([phoneVoice.files.size, app.getStatus()]).toEqual([needed, 'settled']);
  const { getStatus } = await start();
  expect([tries.length, getStatus()]).toEqual([needed, 'settled']);
});

it.each([
  ['run', 13],
  ['walk', 12],
] as const)('begins with the English talks for a first %s', async (pickedRunType, talks) => {
  await start({ user: { firstRunCompleted: false }, firstRun: { firstRun: { ...day, pickedRunType } } });
  const prefix = pickedRunType === 'run' ? 'fr_10min_' : 'fr_walk_';
  expect(tries.findIndex((file) => !file.includes(`guide_${prefix}`))).toBe(talks);
});

it('downloads only what is still missing after the app was killed', async () => {
  receive = async () => tries.length <= 5 || new Promise(() => {});
  const app = await start();
  expect([phoneVoice.files.size, app.getStatus()]).toEqual([5, 'downloading']);
  const { audioCues } = app.getState();
  app.kill();
  receive = async () => true;
  tries = [];
  const { getStatus } = await start({ audioCues: { ...audioCues, mountCheckCompleted: false } });
  expect([tries.length, phoneVoice.files.size, getStatus()]).toEqual([4, needed, 'settled']);
});

it('asks again for a cue that the server doesn’t have, ever more rarely, and then gives up', async () => {
  receive = async (file) => !file.includes('squats');
  const app = await start();
  expect([phoneVoice.files.size, app.getStatus()]).toEqual([needed - 1, 'partial']);
  const found = [];
  for (const seconds of [5, 30, 180, 900, 100_000]) {
    tries = [];
    await pass(seconds);
    found.push(tries.length);
  }
  expect(found).toEqual([1, 1, 1, 1, 0]);
});

it('tries nothing again until the internet is back', async () => {
  receive = async () => {
    throw new Error('Network Error');
  };
  const app = await start({ network: { isConnected: false } });
  expect(app.getStatus()).toBe('partial');
  tries = [];
  await pass(100_000);
  expect(tries).toEqual([]);
  receive = async () => true;
  app.dispatch(app.actions.network.setConnected(true));
  await pass(5);
  expect([phoneVoice.files.size, app.getStatus()]).toEqual([needed, 'settled']);
});

it('stops at the first failures when the phone is full, and tries everything again later', async () => {
  receive = async () => {
    await pause(20);
    throw new Error('No space left on device');
  };
  const app = await start();
  await pass(20);
  expect([tries.length, app.getStatus()]).toEqual([4, 'partial']);
  receive = async () => true;
  await pass(5);
  expect([phoneVoice.files.size, app.getStatus()]).toEqual([needed, 'settled']);
});

it('downloads the cues of a new language, even if it is chosen during a download', async () => {
  receive = async () => {
    await pause(1);
    return true;
  };
  const app = await start();
  app.dispatch(app.actions.user.updateUserSettings({ locale: 'de' }));
  app.dispatch(app.actions.audioCues.requestDownload());
  await pass(10);
  expect([...phoneVoice.files].filter((file) => file.startsWith('de-female-'))).toHaveLength(needed);
});

it('downloads the cues when the voice is switched on', async () => {
  const app = await start({ user: { firstRunCompleted: true, settings: { audioGuidesEnabled: false } } });
  expect(tries).toEqual([]);
  app.dispatch(app.actions.user.updateUserSettings({ audioGuidesEnabled: true }));
  await pass(0);
  expect(phoneVoice.files.size).toBe(needed);
});

const pause = (seconds: number) => new Promise((resolve) => setTimeout(resolve, seconds * 1000));
