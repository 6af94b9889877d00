import { take, takeLeading } from 'typed-redux-saga';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Analytics } from '@/analytics/Analytics';
import { enabledFeatures } from '@/analytics/enabledFeatures';
import { actions } from '@/core/actions';
import { withOutcome } from '@/core/workflows/outcomeOf';
import { isNewerVersion } from '@/utils/versions';
import { phoneLocale } from '../../../test/phone/deviceLocale';
import { startStore } from '../../../test/startStore';
import { migrate } from './migrate';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-03-02T10:00:00Z') });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

type Left = Parameters<typeof startStore>[1];

const session = { token: 'token' };
const plan = { workouts: [[{ key: 'long_run' }, { key: 'unknown' }]], planId: 7 };

/** Runs the migrations to their end, whatever they wait for. `steps` are the actions that they have dispatched. */
async function runMigrations(storedVersion: string | null, left?: Left) {
  const store = startStore(() => migrate(storedVersion), left);
  await vi.runAllTimersAsync();
  expect(store.getState().ui.onSync.migration.loading).toBe(false);
  const steps = store.dispatched.filter((action) => !actions.ui.setOnSyncKV.match(action));
  return { ...store, steps };
}

/** Runs the migrations beside the workflows that fetch the plan and make the first run. */
const migrateWithServer = (storedVersion: string) =>
  function* () {
    yield* takeLeading(
      actions.workoutsPlan.refreshDay,
      withOutcome(waitFor(actions.workoutsPlan.setWorkouts)),
    );
    yield* takeLeading(
      actions.firstRun.tryCreateFirstRun,
      withOutcome(waitFor(actions.firstRun.setFirstRun)),
    );
    yield* migrate(storedVersion);
  };

const waitFor = ({ type }: { type: string }) =>
  function* () {
    yield* take(type);
    return true;
  };

it.each([
  ['1.10.2', '1.9.20', true],
  ['1.9.20', '1.9.20', false],
  ['1.9.20', '2.0.0', false],
  ['1.11.0', '1.11.0-beta.1', true],
  ['1.11.0-beta.1', '1.11.0', false],
])('takes %s for newer than %s: %s', (version, other, isNewer) => {
  expect(isNewerVersion(version, other)).toBe(isNewer);
});

describe('only the steps of later versions run', () => {
  it.each<[string, Left, unknown[]]>([
    ['2.0.0', { session, workoutsPlan: plan }, []],
    ['1.11.0', { user: { firstRunCompleted: false } }, []],
    ['1.10.26', { user: { firstRunCompleted: false } }, [actions.audioCues.requestDownload()]],
    ['1.10.26', {}, []],
    [
      '1.10.11',
      { permissions: { statuses: { notifications: 'granted' } } },
      [actions.permissions.onPermissionChanged('notifications', 'granted')],
    ],
    ['1.10.3', {}, [actions.experiments.addAttribute('segment', 'default')]],
    [
      '1.10.2',
      { user: { userInfo: { running_level: 0 } } },
      [actions.workoutsPlan.setCurrentLevel(0), actions.experiments.addAttribute('segment', 'default')],
    ],
    ['no version', { session, workoutsPlan: plan }, []],
  ])('from %s with %j', async (storedVersion, left, expected) => {
    vi.spyOn(enabledFeatures, 'optimove', 'get').mockReturnValue(true);
    expect((await runMigrations(storedVersion, left)).steps).toEqual(expected);
  });

  it('from the first version, for somebody who is signed in and has a plan', async () => {
    phoneLocale.country = 'US';
    phoneLocale.languageTags = ['en-US'];
    const setUserId = vi.spyOn(Analytics, 'maybeSetUserId');
    const { steps, getState } = await runMigrations('0.9.0', {
      session,
      workoutsPlan: plan,
      user: { userInfo: { code: 'C1', email: 'ann@example.org' } },
      permissions: { askedNotificationsPermission: true, notificationsDisabled: true },
      workouts: { pauseState: { currentTime: 5 } },
    });
    expect(steps.filter(actions.workoutsPlan.refreshDay.match)).toHaveLength(6);
    expect(steps).toContainEqual(actions.appleWatch.createPendingWorkout());
    expect(setUserId).toHaveBeenCalledWith('C1', 'ann@example.org');
    expect(getState()).toMatchObject({
      ui: { introduced: { asked_notifications: true } },
      permissions: { deniedPermissions: { notifications: true } },
      workouts: { backgroundState: { currentTime: 5 }, pauseState: undefined },
    });
    const [longRun, unknown] = getState().workoutsPlan.workouts?.[0] ?? [];
    expect(longRun?.photo_treadmill).toContain('long_run_treadmill_1000.webp');
    expect(unknown).toEqual({ key: 'unknown' });
  });
});

describe('a run that was interrupted before version 1.10.10', () => {
  const oldWorkout = {
    name: 'Long run',
    day: 1,
    week: 0,
    id: 12,
    type: 'workout',
    workout: [],
    status: 'pending',
    completed: false,
    length: 3,
  };
  const stage = { index: 2, section: 1 };
  const newPlan = [[{ activityType: 'planRun' }, { activityType: 'assessmentRun' }]];

  const startOn = (workouts: object, run: object = {}) =>
    startStore(migrateWithServer('1.10.4'), { workouts, run, workoutsPlan: plan });

  it('can go on at once, and learns from the new plan what kind of run it is', async () => {
    const store = startOn({ currentWorkout: oldWorkout, currentWorkoutStage: stage });
    const { workouts } = store.getState();
    expect(workouts.currentWorkoutStage).toEqual(stage);
    expect(workouts.currentWorkout).toEqual({
      attributes: {
        name: 'Long run',
        day: 1,
        week: 0,
        workoutId: 12,
        planId: 7,
        type: 'workout',
        mode: 'outdoor',
        device: 'app',
      },
      workout: [],
      status: 'pending',
      length: 3,
      isCompleted: false,
      activityType: 'planRun',
      runType: 'run',
    });

    store.dispatch({
      ...actions.workoutsPlan.setWorkouts([], 8, 3),
      payload: { workouts: newPlan, planId: 8 },
    });
    await vi.runAllTimersAsync();
    expect(store.getState().workouts.currentWorkout?.activityType).toBe('assessmentRun');
  });

  it('still counts as the first run, which had no id', () => {
    const { id, ...firstRun } = { ...oldWorkout, isFirstRun: true };
    const { workouts } = startOn({ currentWorkout: firstRun }).getState();
    expect(workouts.currentWorkout?.activityType).toBe('firstRun');
  });

  it.each([
    [{ isFirstRun: true, isFreeRun: true }, 'firstRun'],
    [{ isFreeRun: true }, 'freeRun'],
    [{ attributes: { isAssessment: true } }, 'assessmentRun'],
    [{}, 'planRun'],
  ])('can be saved if it was finished: %j becomes the activity %s', (marks, activityType) => {
    const store = startOn({}, { currentRunResults: { pathId: 'RUN_1', totalTime: 600, ...marks } });
    expect(store.getState().run.currentRunResults).toMatchObject({
      pathId: 'RUN_1',
      activityType,
      savingType: 'workout',
      attributes: { mode: 'outdoor', device: 'app' },
      startDate: '2026-03-02T09:50:00.000Z',
      endDate: '2026-03-02T10:00:00.000Z',
    });
  });

  it('is converted once, however often the app is killed meanwhile', () => {
    const first = startOn({ currentWorkout: oldWorkout }, { currentRunResults: { totalTime: 600 } });
    first.kill();
    vi.setSystemTime(new Date('2026-03-03T10:00:00Z'));
    const { workouts, run } = first.getState();
    const second = startOn(workouts, run).getState();
    expect(second).toMatchObject({ workouts, run });
  });
});

it.each([
  ['the plan', { workoutsPlan: plan }, actions.workoutsPlan.setWorkouts([], 8, 3)],
  ['the first run', { user: { firstRunCompleted: false } }, actions.firstRun.setFirstRun(undefined)],
])('the migration lasts until %s has come', async (_, left, answer) => {
  const { getState, dispatch } = startStore(migrateWithServer('1.10.10'), left);
  const isUnderWay = () => getState().ui.onSync.migration.loading;
  await vi.advanceTimersByTimeAsync(30_000);
  expect(isUnderWay()).toBe(true);
  dispatch(answer);
  await vi.advanceTimersByTimeAsync(0);
  expect(isUnderWay()).toBe(false);
});
