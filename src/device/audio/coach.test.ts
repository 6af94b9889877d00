// @vitest-environment happy-dom
import { fork, take } from 'typed-redux-saga';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { configStore } from '@/app/store';
import type { TarvoLanguages } from '@/constants/languages';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { locationSaga } from '@/device/location/locationSaga';
import { createFirstRun } from '@/features/plan/createFirstRun';
import { runSagas } from '@/features/run/runSagas';
import { workoutsSaga } from '@/features/workout/workoutsSaga';
import type { PlanDay, WorkoutExercise } from '@/records/plan';
import { phoneApp } from '../../../test/phone/appState';
import { phoneTimers } from '../../../test/phone/backgroundTimer';
import { phoneVoice } from '../../../test/phone/cuePlayer';
import { phoneRunner } from '../../../test/phone/runner';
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
const { run, runUntil } = phoneRunner;

/** Starts the app with what is stored on the phone. */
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
    /** While the app is in front, each section of a workout waits for this press. */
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
  phoneRunner.reset();
  phoneApp.goTo('active');
  app = await start();
});
afterEach(async () => {
  await app.kill();
  vi.useRealTimers();
});

/**
 * Lists the cues that were heard, each with its second since the press on Start, rounded to half seconds. "…" marks a
 * cue that was cut off.
 */
const getHeard = () =>
  phoneVoice.heard.map(({ file, from, isWhole }) => {
    const cue = file.replace(/.*-\w+-|\.mp3/g, '');
    return `${Math.round((from - pressedAt) / 500) / 2} ${cue}${isWhole ? '' : ' …'}`;
  });

it('speaks through a workout in front of the runner, who starts each section', async () => {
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
    '228 other_youre_half_way',
    '261 other_workout_completed',
    '290 name_squats',
    '291.5 reps_10',
    '300 other_training_session_completed',
  ]);
});

it('speaks through a workout behind a locked screen, where each section starts by itself', async () => {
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
    '217 other_youre_half_way',
    '250 other_workout_completed',
    '251.5 name_squats',
    '253 reps_10',
  ]);
});

it('finishes its last words in a pocket before the phone may sleep', async () => {
  const { warm_up } = intervals.workouts;
  app.open({ ...intervals, workouts: { warm_up } }, 0);
  phoneApp.goTo('background');
  await run(65);
  expect([getHeard().at(-1), phoneRunService.isOn]).toEqual(['63 other_training_session_completed', true]);
  await run(30);
  expect(phoneRunService.isOn).toBe(false);
});

it('is silent in a pause, and then goes on in mid-word', async () => {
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

it('goes on with the right part of a talk after the app was killed', async () => {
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
  // After a count-in of five seconds, the run goes on from its second 44. So the talk for second 100 comes 61 seconds
  // after the restart.
  expect(getHeard()).toEqual(['61 guide_fr_10min_3', '91 guide_fr_10min_4']);
});

it.each([
  ['at its beginning', 1, ['5 name_running', '6.5 duration_90']],
  ['in the middle', 40, ['5 name_running', '6.5 duration_90', '11 other_youre_half_way']],
  ['near its end', 85, ['5 name_running', '6.5 duration_90', '12 name_rest', '13.5 duration_30']],
])('announces the exercise again if the app was killed %s', async (_where, seconds, heard) => {
  const { workout } = intervals.workouts;
  await app.open({ ...intervals, workouts: { workout } }, 5 + seconds);
  await app.kill();
  phoneVoice.heard = [];
  app = await start();
  pressedAt = Date.now();
  app.dispatch(actions.location.updateTrackableRun({ started: false, offsetLastLocation: true }));
  app.dispatch(actions.workouts.recover());
  await run(20);
  expect(getHeard()).toEqual(heard);
});

describe('the switch of the voice', () => {
  const turn = (isOn: boolean) => app.dispatch(actions.user.updateUserSettings({ audioGuidesEnabled: isOn }));

  it('drops the words that a pause has cut off if the workout goes on while the voice is off', async () => {
    const { workout } = intervals.workouts;
    await app.open({ ...intervals, workouts: { workout } }, 6);
    app.dispatch(actions.workouts.setPaused(true));
    turn(false);
    app.dispatch(actions.workouts.setPaused(false));
    await run(85);
    turn(true);
    await run(10);
    expect(getHeard()).toEqual(['5 name_running …', '97 name_rest', '98.5 duration_30']);
  });

  it('works in mid-workout without internet, too', async () => {
    turn(false);
    await app.open(intervals, 10);
    vi.spyOn(phoneVoice, 'download').mockRejectedValue(new Error('No internet'));
    turn(true);
    await run(30);
    expect(getHeard()).toEqual(['35 other_youre_half_way']);
  });

  it('is on again for the next person on this phone', async () => {
    turn(false);
    app.dispatch(actions.user.clearUserState());
    await app.open(intervals, 8);
    expect(getHeard()).toEqual(['5 name_fast_walking', '6.5 duration_60']);
  });
});

it('announces the middle of an exercise at the right place, even if points from before it came late', async () => {
  const exercises = [
    timed('running', 60),
    exercise('run', { measure: 'distance', distance: 600, needsLocation: true }),
  ];
  await app.open({ ...intervals, workouts: { workout: { type: 'workout', exercises } } }, 10);
  const tunnel = vi.spyOn(phoneTracker, 'deliver').mockImplementation(() => {});
  await run(60);
  tunnel.mockRestore();
  await run(110);
  expect(getHeard().slice(-1)).toEqual(['166 other_youre_half_way']);
});

it('finishes the closing words of a first walk before it says anything else', async () => {
  phoneVoice.lengthOf = (file) => (file.includes('walk_13') ? 7000 : 1500);
  await app.open(firstRun('walk'), 608);
  app.pressStart();
  await run(10);
  expect(getHeard().slice(-4)).toEqual([
    '605 guide_fr_walk_13',
    '612 other_workout_completed',
    '613.5 name_squats',
    '615 reps_10',
  ]);
});

it('says nothing more about an exercise that was skipped', async () => {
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

it('leaves out cues that are due during a phone call, or whose file is damaged', async () => {
  phoneVoice.isDamaged = (file) => file.includes('name_');
  await app.open(intervals, 34);
  phoneVoice.isTaken = true;
  await run(20);
  phoneVoice.isTaken = false;
  await run(14);
  expect(getHeard()).toEqual(['8 duration_60', '65 other_warmup_completed']);
});

describe('through a whole workout', () => {
  /**
   * Does a whole workout. The runner takes the phone out for exercises that are counted, and for the breaks between
   * sections. Each of those takes 20 seconds.
   */
  async function doAll(language: TarvoLanguages, day: PlanDay, isWhole = true) {
    const { dispatch, getState, pressStart } = app;
    dispatch(actions.user.updateUserSettings({ locale: language }));
    pressedAt = Date.now();
    dispatch(actions.workouts.openWorkout(day, undefined, isWhole, isWhole));
    await run(3, 0);
    let standing = 0;
    const getResult = () => getState().run.currentRunResults;
    await runUntil(getResult, async () => {
      const { started, currentWorkoutStage } = getState().workouts;
      const { reps, type } = selectors.workouts.getCurrentExercise(getState()) ?? {};
      const isInHand = !started || reps !== undefined;
      phoneApp.goTo(isInHand ? 'active' : 'background');
      await run(1, isInHand || type === 'rest' ? 0 : 1000 / 540);
      standing = isInHand ? standing + 1 : 0;
      if (standing < 20) return;
      standing = 0;
      const { index, section } = currentWorkoutStage;
      if (started) dispatch(actions.workouts.tryToSetWorkoutStage(index + 1, section));
      else pressStart();
    });
    await run(10, 0);
    expect(phoneVoice.heard.filter(({ file }) => !file.startsWith(language))).toEqual([]);
  }

  /** In German, the measure is spoken before the name: "ten", then "neck rolls". */
  const inOrderOf = (language: TarvoLanguages, cues: [second: number, ...cues: string[]][]) =>
    cues.flatMap(([second, ...group]) => {
      const isMeasured = language === 'de' && group.length > 1;
      const ordered = isMeasured ? [...group.slice(0, -2), ...group.slice(-2).reverse()] : group;
      return ordered.map((cue, index) => `${second + index * 1.5} ${cue}`);
    });

  it.each(['de', 'es', 'fr', 'it'] as const)('speaks through a first run in %s', async (language) => {
    await doAll(language, createFirstRun('female'));
    expect(getHeard()).toEqual(
      inOrderOf(language, [
        [5, 'name_neck_rolls', 'reps_10'],
        [25, 'name_shoulder_rolls', 'reps_10'],
        [45, 'name_hip_circles', 'reps_10'],
        [65, 'name_knee_circles', 'reps_10'],
        [85, 'name_ankle_circles', 'reps_10'],
        [103, 'other_warmup_completed'],
        [123, 'name_running', 'duration_600'],
        [423, 'other_youre_half_way'],
        [723, 'other_workout_completed', 'name_hamstring_stretch', 'reps_10'],
        [745, 'name_quad_stretch', 'reps_10'],
        [765, 'name_hip_flexor_stretch', 'reps_10'],
        [785, 'name_butterfly_stretch', 'reps_10'],
        [805, 'name_biceps_stretch', 'reps_10'],
        [823, 'other_training_session_completed'],
      ]),
    );
  });

  it('accompanies a first run in English with talks', async () => {
    await doAll('en', createFirstRun('female'), false);
    const seconds = [0, 40, 100, 130, 195, 260, 300, 360, 439, 495, 538, 580, 598];
    expect(getHeard()).toEqual(seconds.map((second, index) => `${3 + second} guide_fr_10min_${index + 1}`));
  });

  it.each(['de', 'en', 'es', 'fr', 'it'] as const)('speaks through intervals in %s', async (language) => {
    await doAll(language, intervals);
    expect(getHeard()).toEqual(
      inOrderOf(language, [
        [3, 'name_fast_walking', 'duration_60'],
        [33, 'other_youre_half_way'],
        [63, 'other_warmup_completed', 'name_running', 'duration_90'],
        [108, 'other_youre_half_way'],
        [153, 'name_rest', 'duration_30'],
        [183, 'name_sprint', 'distance_200'],
        [240, 'other_youre_half_way'],
        [294, 'other_workout_completed', 'name_squats', 'reps_10'],
        [314, 'other_training_session_completed'],
      ]),
    );
  });
});
