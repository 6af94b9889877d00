import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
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
  // As after a start of the app, no exercise has a guide yet.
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
    latitude: 52,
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

it('warns a beginner who is too fast, and praises once, also after the exercise in which they were', () => {
  app.dispatch(actions.audioCoaching.setRules(createAudioCoachingPersistentRules(3.5)));
  run(30, 3);
  app.dispatch(actions.location.createTrackable({ id: '2', coachable: true, distanceLimit: 3000 }));
  app.dispatch(actions.audioCoaching.coachTrackable());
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

describe('the middle of an exercise and its other marks', () => {
  const exercise = { id: '1', coachable: true, distanceLimit: 3000, startDistance: 500 };

  it('are all announced when one step passes two of them, and not again after a pause', () => {
    app.dispatch(actions.location.createTrackable(exercise));
    app.dispatch(actions.audioCoaching.coachTrackable());
    reach(1999);
    expect(spoken).toEqual([]);
    reach(2800);
    reach(2900);
    expect(spoken).toEqual(['0 youre_half_way', '0 youre_doing_good']);
    expect(app.dispatchedOf(actions.workouts.prepareNextExercise)).toHaveLength(1);
    app.dispatch(actions.audioCoaching.coachTrackable());
    reach(3300);
    expect(spoken.slice(2)).toEqual(['0 youre_almost_there']);
  });

  it('are announced at the right place after the app was updated in mid-exercise', () => {
    const [halfway] = createAudioCoachingDistanceRules(3000);
    // Earlier versions counted this distance from the start of the run, not from that of the exercise.
    const rules = [{ ...halfway, operand: 2000 }];
    const currentTrackable = { ...exercise, coachingStarted: true };
    app = startStore(audioCoachingSaga, {
      audioCoaching: { enabled: true, rules },
      location: { currentTrackable },
    });
    app.dispatch(actions.location.startTracking());
    app.dispatch(actions.audioCoaching.coachTrackable());
    reach(1999);
    expect(spoken).toEqual([]);
    reach(2001);
    expect(spoken).toEqual(['0 youre_half_way']);
  });
});

it.each<[string, number, number, string[], boolean?]>([
  ['an exercise of 5 s, without a word', 5, 5, []],
  ['one of 6 s', 6, 6, ['3 youre_half_way']],
  ['one of 20 min', 1200, 1200, ['600 youre_half_way', '900 youre_doing_good', '1080 youre_almost_there']],
  ['one that has run for 30 s when the phone wakes up', 90, 60, ['15 youre_half_way']],
  ['one that is near its end when the phone wakes up', 90, 40, []],
  ['one in which the app was killed after 30 s', 90, 60, ['15 youre_half_way'], true],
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
