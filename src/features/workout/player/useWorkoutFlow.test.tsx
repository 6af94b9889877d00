// @vitest-environment happy-dom
import { act } from 'react';
import { AccessibilityInfo } from 'react-native';
import { fork } from 'typed-redux-saga';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { reportAppState } from '@/app/reportAppState';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { locationSaga } from '@/device/location/locationSaga';
import { vibrate } from '@/platform/haptics';
import type { PlanDay, WorkoutExercise } from '@/records/plan';
import { drawScreen } from '../../../../test/drawScreen';
import { phoneApp } from '../../../../test/phone/appState';
import { startStore } from '../../../../test/startStore';
import { workoutsSaga } from '../workoutsSaga';
import { TransitionLayer } from './TransitionLayer';
import { useWorkoutFlow } from './useWorkoutFlow';

vi.mock('@/components', async () => (await import('../../../../test/plainKit')).plainKit());
vi.mock('react-native-reanimated', () => ({
  default: { View: () => null },
  useAnimatedStyle: () => undefined,
}));
vi.mock('@/navigation/navigationService');
vi.mock('@/platform/haptics');
const screen = vi.hoisted(() => ({ isOn: false }));
vi.mock('@/platform/keepScreenOn', () => ({
  keepScreenOn() {
    screen.isOn = true;
    return () => {
      screen.isOn = false;
    };
  },
}));

const timed = (key: string, duration: number): WorkoutExercise => ({
  id: duration,
  key,
  type: 'exercise',
  title: key,
  measure: 'duration',
  duration,
  needsLocation: true,
});
const squats: WorkoutExercise = {
  id: 1,
  key: 'squats',
  type: 'exercise',
  title: 'Squats',
  reps: 12,
  measure: 'reps',
};

const day: PlanDay = {
  key: 'sp_interval_runs',
  type: 'workout',
  status: 'pending',
  activityType: 'planRun',
  workouts: {
    workout: { type: 'workout', exercises: [timed('running', 60), timed('walking', 30), squats] },
    cooldown: { type: 'cooldown', exercises: [timed('slow_walking', 60)] },
  },
};

let store: ReturnType<typeof startStore>;
let player: Awaited<ReturnType<typeof drawScreen>>;

function Player() {
  useWorkoutFlow();
  return <TransitionLayer />;
}

/** Each second by itself, as the screen is drawn in between. */
async function pass(seconds: number) {
  for (let second = 0; second < seconds; second++) await act(() => vi.advanceTimersByTimeAsync(1000));
}

const press = (action: Parameters<typeof store.dispatch>[0]) => act(async () => void store.dispatch(action));

function read() {
  const state = store.getState();
  const { transitioning } = selectors.workouts.getWorkoutStatus(state);
  return {
    exercise: selectors.workouts.getCurrentExercise(state)?.key,
    time: selectors.workouts.getCurrentWorkoutTime(state),
    isIntroduced: transitioning,
    isMeasured: Boolean(selectors.location.getCurrentTrackable(state)?.lastStartDate),
  };
}

const countBeginnings = () =>
  vi.mocked(vibrate).mock.calls.filter(([kind]) => kind === 'notificationSuccess').length;

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date('2024-05-01T10:00:00Z') });
  vi.clearAllMocks();
  phoneApp.goTo('active');
  store = startStore(
    function* () {
      yield* fork(locationSaga);
      yield* fork(workoutsSaga);
    },
    { permissions: { statuses: { location: 'granted' } } },
  );
  reportAppState(store.dispatch);
  player = await drawScreen(store, <Player />);
  await press(actions.workouts.openWorkout(day, undefined, true, true));
  await pass(3);
});
afterEach(async () => {
  await player.leave();
  store.kill();
  phoneApp.forgetListeners();
  vi.useRealTimers();
});

it('introduces each exercise for two seconds, then its time counts', async () => {
  const announce = vi.spyOn(AccessibilityInfo, 'announceForAccessibility');
  expect(read()).toEqual({ exercise: 'running', time: 0, isIntroduced: true, isMeasured: false });
  expect(player.page.textContent).toBe('running, 00:01:00');
  await pass(2);
  expect(read()).toEqual({ exercise: 'running', time: 0, isIntroduced: false, isMeasured: true });
  expect(player.page.textContent).toBe('');
  expect(countBeginnings()).toBe(1);
  await pass(60);
  expect(read()).toEqual({ exercise: 'walking', time: 60, isIntroduced: true, isMeasured: false });
  await pass(2 + 30 + 2);
  expect(read()).toEqual({ exercise: 'squats', time: 90, isIntroduced: false, isMeasured: false });
  await pass(10);
  expect(read().time).toBe(100);
  expect(announce.mock.calls).toEqual([['walking, 00:00:30'], ['Squats, 12 Reps']]);
});

it('stands still in a pause, and goes on at once', async () => {
  await pass(1);
  await press(actions.workouts.setPaused(true));
  await pass(10);
  expect(read()).toMatchObject({ time: 0, isIntroduced: false, isMeasured: false });
  expect(countBeginnings()).toBe(0);
  await press(actions.workouts.setPaused(false));
  await pass(10);
  expect(read()).toMatchObject({ time: 10, isMeasured: true });
  await press(actions.workouts.setPaused(true));
  await pass(10);
  expect(read()).toMatchObject({ time: 10, isMeasured: false });
});

it('gives the next exercise its whole introduction when one is skipped', async () => {
  await pass(1);
  await press(actions.workouts.tryToSetWorkoutStage(1, 0));
  await pass(1);
  expect(read()).toMatchObject({ exercise: 'walking', isIntroduced: true });
  await pass(1);
  expect(read()).toMatchObject({ time: 0, isIntroduced: false, isMeasured: true });
});

it('waits between two sections', async () => {
  await press(actions.workouts.tryToSetWorkoutStage(0, 1));
  await pass(10);
  expect(read()).toMatchObject({ exercise: 'slow_walking', time: 0, isMeasured: false });
  await press(actions.workouts.setStarted(true));
  await pass(10);
  expect(read()).toMatchObject({ time: 10, isMeasured: true });
});

it('ends the introduction in a pocket, and leaves the clock to the workflows there', async () => {
  await pass(1);
  await act(async () => phoneApp.goTo('background'));
  expect(read()).toMatchObject({ time: 0, isIntroduced: false, isMeasured: true });
  expect(countBeginnings()).toBe(1);
  await pass(20);
  expect(read().time).toBe(0);
  await act(async () => phoneApp.goTo('active'));
  await pass(5);
  expect(read()).toMatchObject({ exercise: 'running', time: 25 });
});

it('doesn’t end the introduction when the workout is over', async () => {
  await press(actions.workouts.finishWorkout());
  await pass(10);
  expect(store.dispatchedOf(actions.workouts.setTransitioning)).toHaveLength(0);
});

it.each([
  ['on a treadmill', () => actions.user.updateUserSettings({ useTreadmill: true }), true],
  ['without the location', () => actions.permissions.setPermissionStatus('location', 'blocked'), true],
  ['outdoors', () => actions.user.updateUserSettings({ useTreadmill: false }), false],
])('keeps the screen on only if no way is measured: %s', async (_where, change, isNeeded) => {
  await press(change());
  const seen = [screen.isOn];
  const steps = [
    () => store.dispatch(actions.workouts.setPaused(true)),
    () => store.dispatch(actions.workouts.setPaused(false)),
    () => phoneApp.goTo('background'),
    () => phoneApp.goTo('active'),
    () => store.dispatch(actions.workouts.finishWorkout()),
  ];
  for (const step of steps) {
    await act(async () => void step());
    seen.push(screen.isOn);
  }
  expect(seen).toEqual([true, false, true, false, true, false].map((isOn) => isOn && isNeeded));
});
