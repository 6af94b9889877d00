import { fork, take } from 'typed-redux-saga';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { configStore } from '@/app/store';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { locationSaga } from '@/device/location/locationSaga';
import { runSagas } from '@/features/run/runSagas';
import { workoutsSaga } from '@/features/workout/workoutsSaga';
import type { PlanDay, WorkoutExercise } from '@/records/plan';
import { phoneApp } from '../../../test/phone/appState';
import { phoneTimers } from '../../../test/phone/backgroundTimer';
import { phoneVoice } from '../../../test/phone/cuePlayer';
import { phoneRunService } from '../../../test/phone/runService';
import { phoneStorage } from '../../../test/phone/storage';
import { phoneTracker } from '../../../test/phone/tracker';
import { openWorkoutPlayer } from '../../../test/workoutPlayer';
import { audioCoachingSaga } from './audioCoachingSaga';
import { audioCuesSaga } from './audioCuesSaga';
import { ExerciseTimeTracker } from './ExerciseTimeTracker';
import { TarvoAudio } from './TarvoAudio';

/** Of the app's workflows, those that a workout passes through. */
vi.mock('@/app/rootSaga', () => ({
  *rootSaga() {
    yield* take(actions.app.rehydrate);
    const workflows = [audioCuesSaga, audioCoachingSaga, locationSaga, runSagas, workoutsSaga];
    for (const workflow of workflows) yield* fork(workflow);
  },
}));
vi.mock('@/navigation/navigationService');
vi.mock('@/platform/haptics');

const exercise = (key: string, more: Partial<WorkoutExercise>): WorkoutExercise => ({
  ...{ id: 1, key, type: 'exercise', title: key },
  ...more,
});
const timed = (key: string, duration: number, more?: Partial<WorkoutExercise>) =>
  exercise(key, { measure: 'duration', duration, needsLocation: true, ...more });

const squats = exercise('squats', { measure: 'reps', reps: 10 });

const intervals: PlanDay = {
  ...{ id: 77, key: 'sp_interval_runs', type: 'workout', status: 'pending', activityType: 'planRun' },
  workouts: {
    warm_up: { type: 'warm_up', exercises: [timed('fast_walking', 60)] },
    workout: {
      type: 'workout',
      exercises: [
        timed('running', 90),
        timed('rest', 30, { type: 'rest' }),
        exercise('sprint', { measure: 'distance', distance: 200, needsLocation: true }),
      ],
    },
    cooldown: { type: 'cooldown', exercises: [squats] },
  },
};
const firstRun = (pickedRunType: 'run' | 'walk'): PlanDay => ({
  ...intervals,
  activityType: 'firstRun',
  pickedRunType,
  workouts: {
    workout: { type: 'workout', exercises: [timed('frRunning', 600)] },
    cooldown: intervals.workouts.cooldown,
  },
});

let app: Awaited<ReturnType<typeof start>>;
let pressedAt = 0;
let place = 0;

/** At three metres a second, with a point for each. */
async function run(seconds: number) {
  for (let second = 0; second < seconds; second++) {
    await vi.advanceTimersByTimeAsync(1000);
    place += 3 / 111_195;
    const fix = { latitude: 52.5 + place, longitude: 13.4, accuracy: 5, timestamp: Date.now() };
    phoneTracker.measure(fix);
  }
}

/** A start of the app over what the phone holds. */
async function start() {
  const { store, whenRestored, whenStored } = configStore();
  dispatchService.register(store);
  await whenRestored;
  const { dispatch, getState } = store;
  dispatch(actions.permissions.setPermissionStatus('location', 'granted'));
  await TarvoAudio.checkCacheHealth();
  const closePlayer = openWorkoutPlayer(store);
  return {
    dispatch,
    getState,
    async open(day: PlanDay, seconds: number) {
      pressedAt = Date.now();
      dispatch(actions.workouts.openWorkout(day, undefined, true, true));
      await run(seconds);
    },
    /** What opens the next section in front. */
    pressStart() {
      dispatch(actions.workouts.setPaused(false));
      dispatch(actions.workouts.setStarted(true));
    },
    async kill() {
      await whenStored();
      closePlayer();
      vi.clearAllTimers();
      phoneTimers.reset();
      phoneApp.forgetListeners();
      phoneTracker.reset();
      ExerciseTimeTracker.clearTimers(true);
      TarvoAudio.finish();
    },
  };
}

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date('2024-05-01T10:00:00Z') });
  phoneVoice.reset();
  phoneStorage.reset();
  phoneApp.goTo('active');
  app = await start();
});
afterEach(async () => {
  await app.kill();
  vi.useRealTimers();
});

/** Each cue with its second since the press on Start. */
const getHeard = () =>
  phoneVoice.heard.map(({ file, from, isWhole }) => {
    const cue = file.replace(/.*-\w+-|\.mp3/g, '');
    return `${(from - pressedAt) / 1000} ${cue}${isWhole ? '' : ' …'}`;
  });

it('leads through a workout in front, where the runner starts each section', async () => {
  await app.open(intervals, 70);
  app.pressStart();
  await run(220);
  app.pressStart();
  await run(10);
  app.dispatch(actions.workouts.finishWorkout());
  await run(3);
  expect(getHeard()).toEqual([
    '5 name_fast_walking',
    '6.5 duration_60',
    '35 other_youre_half_way',
    '65 other_warmup_completed',
    '70 name_running',
    '71.5 duration_90',
    '115 other_youre_half_way',
    '162 name_rest',
    '163.5 duration_30',
    '194 name_sprint',
    '195.5 distance_200',
    '227 other_youre_half_way',
    '260 other_workout_completed',
    '290 name_squats',
    '291.5 reps_10',
    '300 other_training_session_completed',
  ]);
});

it('leads through it behind a locked screen, where one section follows the other', async () => {
  app.open(intervals, 0);
  phoneApp.goTo('background');
  await run(260);
  expect(getHeard()).toEqual([
    '3 name_fast_walking',
    '4.5 duration_60',
    '33 other_youre_half_way',
    '63 other_warmup_completed',
    '64.5 name_running',
    '66 duration_90',
    '108 other_youre_half_way',
    '153 name_rest',
    '154.5 duration_30',
    '183 name_sprint',
    '184.5 distance_200',
    '216 other_youre_half_way',
    '249 other_workout_completed',
    '250.5 name_squats',
    '252 reps_10',
  ]);
});

it('has the time to say its last words in a pocket', async () => {
  const { warm_up } = intervals.workouts;
  app.open({ ...intervals, workouts: { warm_up } }, 0);
  phoneApp.goTo('background');
  await run(65);
  expect([getHeard().at(-1), phoneRunService.isOn]).toEqual(['63 other_training_session_completed', true]);
  await run(30);
  expect(phoneRunService.isOn).toBe(false);
});

it('is silent in a pause, and goes on in mid-word', async () => {
  await app.open(intervals, 6);
  app.dispatch(actions.workouts.setPaused(true));
  await run(60);
  app.dispatch(actions.workouts.setPaused(false));
  await run(40);
  expect(getHeard()).toEqual([
    '5 name_fast_walking …',
    '66 name_fast_walking',
    '66.5 duration_60',
    '95 other_youre_half_way',
  ]);
});

it('finds its words again after a kill', async () => {
  await app.open(firstRun('run'), 50);
  await app.kill();
  expect(getHeard()).toEqual(['5 guide_fr_10min_1', '45 guide_fr_10min_2']);

  await run(3600);
  phoneVoice.heard = [];
  app = await start();
  pressedAt = Date.now();
  app.dispatch(actions.location.updateTrackableRun({ started: false, offsetLastLocation: true }));
  app.dispatch(actions.workouts.recover());
  await run(100);
  // The run stands at its second 45, and is counted and led in for five.
  expect(getHeard()).toEqual(['60 guide_fr_10min_3', '90 guide_fr_10min_4']);
});

it('says the closing words of a first walk before anything else', async () => {
  phoneVoice.lengthOf = (file) => (file.includes('walk_13') ? 7000 : 1500);
  await app.open(firstRun('walk'), 608);
  app.pressStart();
  await run(10);
  expect(getHeard().slice(-5)).toEqual([
    '605 guide_fr_walk_13 …',
    '608 guide_fr_walk_13',
    '612 other_workout_completed',
    '613.5 name_squats',
    '615 reps_10',
  ]);
});

it('has nothing more to say about an exercise that was skipped', async () => {
  const long = [timed('walking', 1200), timed('running', 300)];
  await app.open({ ...intervals, workouts: { workout: { type: 'workout', exercises: long } } }, 545);
  app.dispatch(actions.workouts.tryToSetWorkoutStage(1, 0));
  await run(250);
  expect(getHeard().slice(2)).toEqual(['547 name_running', '548.5 duration_300', '697 other_youre_half_way']);
});

it('is silent without its files, and never holds up a run', async () => {
  phoneVoice.download = async () => false;
  await app.open(intervals, 66);
  expect(app.getState().workouts.currentWorkoutStage).toMatchObject({ section: 1 });
  expect(phoneVoice.heard).toEqual([]);
});

it('leaves out what a phone call or a damaged file has made impossible', async () => {
  phoneVoice.isDamaged = (file) => file.includes('name_');
  await app.open(intervals, 34);
  phoneVoice.isTaken = true;
  await run(20);
  phoneVoice.isTaken = false;
  await run(14);
  expect(getHeard()).toEqual(['8 duration_60', '65 other_warmup_completed']);
});
