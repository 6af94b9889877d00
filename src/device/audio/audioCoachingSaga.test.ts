import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { startStore } from '../../../test/startStore';
import { audioCoachingSaga } from './audioCoachingSaga';
import { createAudioCoachingDistanceRules } from './createAudioCoachingDistanceRules';
import { createAudioCoachingPersistentRules } from './createAudioCoachingPersistentRules';
import { ExerciseTimeTracker } from './ExerciseTimeTracker';
import { TarvoAudio } from './TarvoAudio';

let spoken: string[] = [];
let tick = 0;
let app: ReturnType<typeof startStore>;

beforeEach(() => {
  vi.useFakeTimers();
  // As after a start of the app.
  ExerciseTimeTracker.clearTimers(true);
  spoken = [];
  tick = 0;
  vi.spyOn(TarvoAudio, 'queueUrl').mockImplementation((url) => {
    spoken.push(`${tick} ${url.replace(/.*other_|\.mp3/g, '')}`);
  });
  app = startStore(audioCoachingSaga);
  app.dispatch(actions.location.startTracking());
  app.dispatch(actions.audioCoaching.setEnabled(true));
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** A point each second, at a speed in metres a second. */
function run(seconds: number, speed: number) {
  for (let second = 0; second < seconds; second++) {
    tick += 1;
    vi.advanceTimersByTime(1000);
    reach((app.getState().location.trackableRun?.distance ?? 0) + speed);
  }
}

function reach(distance: number) {
  const location = {
    latitude: 52 + distance / 111_195,
    longitude: 13,
    speed: 2,
    day_time: new Date().toISOString(),
    elevation: 0,
  };
  app.dispatch(
    actions.location.updateTrackableRunLocation({ location, distance, lastAccurateLocation: location }),
  );
  app.dispatch(actions.audioCoaching.onTick());
}

it('warns a beginner who is too fast, and praises once', () => {
  app.dispatch(actions.audioCoaching.setRules(createAudioCoachingPersistentRules(3.5)));
  run(30, 3);
  run(30, 1);
  run(70, 3);
  run(30, 1);
  expect(spoken).toEqual([
    '20 youAreRunningTooFast',
    '35 good_if_it_feels',
    '63 youAreRunningTooFast',
    '83 youAreRunningTooFast',
    '103 youAreRunningTooFast',
    '123 youAreRunningTooFast',
  ]);
});

it('says nothing on the pace of who waits at a crossing, pauses, or has just gone on', () => {
  app.dispatch(actions.audioCoaching.setRules(createAudioCoachingPersistentRules(3.5)));
  run(30, 3);
  run(30, 0.2);
  run(30, 3);
  app.dispatch(actions.location.pauseTracking());
  vi.advanceTimersByTime(60_000);
  app.dispatch(actions.location.resumeTracking());
  run(30, 3);
  run(10, 1);
  expect(spoken).toEqual(['20 youAreRunningTooFast', '123 good_if_it_feels']);
});

it('speaks of every mark that one step has passed', () => {
  const rules = createAudioCoachingDistanceRules(3000, 500);
  app.dispatch(actions.audioCoaching.setRules(rules));
  reach(1999);
  expect(spoken).toEqual([]);
  reach(2800);
  reach(2900);
  expect(spoken).toEqual(['0 youre_half_way', '0 youre_doing_good']);
  expect(app.dispatchedOf(actions.workouts.prepareNextExercise)).toHaveLength(1);
});

it.each<[string, number, number, string[], boolean?]>([
  ['a short exercise', 5, 5, []],
  ['one with a middle', 6, 6, ['3 youre_half_way']],
  ['a long one', 1200, 1200, ['600 youre_half_way', '900 youre_doing_good', '1080 youre_almost_there']],
  ['one that a phone which slept finds in its middle', 90, 60, ['15 youre_half_way']],
  ['one that it finds near its end', 90, 40, []],
  ['one in which the app was killed', 90, 60, ['15 youre_half_way'], true],
])('guides through %s', (_what, duration, durationLimit, expected, coachingStarted) => {
  app = startStore(audioCoachingSaga, {
    workouts: { currentWorkout: { workout: [{ data: [{ duration }] }] } },
  });
  app.dispatch(actions.location.startTracking());
  app.dispatch(
    actions.location.createTrackable({ id: '1', coachable: true, durationLimit, coachingStarted }),
  );
  app.dispatch(actions.audioCoaching.coachTrackable());
  run(duration, 3);
  expect(spoken).toEqual(expected);
});
