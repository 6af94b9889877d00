import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { BackgroundTimerService } from '@/platform/backgroundTimer';
import type { ExerciseAudioGuide } from '@/records/audio';
import { ExerciseTimeTracker } from './ExerciseTimeTracker';
import { TarvoAudio } from './TarvoAudio';

const cue = (value: number, type: 'fraction' | 'seconds' = 'fraction') => ({
  value,
  type,
  url: `%LOCALE%/%VOICE%/${value}`,
});
const guideOf = (triggers: ExerciseAudioGuide['triggers'], isResumable = false): ExerciseAudioGuide => ({
  type: 'duration',
  isResumable,
  triggers,
});
const marks = guideOf([cue(0.5), cue(0.75), cue(0.9)]);

let spoken: string[] = [];
let second = 0;
const pass = (seconds: number) => {
  for (const end = second + seconds; second < end; second++) vi.advanceTimersByTime(1000);
};

beforeEach(() => {
  vi.useFakeTimers();
  spoken = [];
  second = 0;
  vi.spyOn(TarvoAudio, 'queueUrl').mockImplementation((url) => void spoken.push(`${second} ${url}`));
});
afterEach(() => {
  ExerciseTimeTracker.clearTimers(true);
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('speaks each cue once, at its second of the exercise, however often the exercise is paused', () => {
  ExerciseTimeTracker.trackExercise('en', 'norvale', marks, 600);
  pass(200);
  ExerciseTimeTracker.pause();
  pass(1000);
  ExerciseTimeTracker.resume(400);
  pass(100);
  // The exercise is paused and goes on in the same second in which a cue is due.
  ExerciseTimeTracker.pause();
  ExerciseTimeTracker.resume(300);
  pass(300);
  expect(spoken).toEqual(['1299 en/norvale/0.5', '1449 en/norvale/0.75', '1539 en/norvale/0.9']);
  expect(ExerciseTimeTracker.currentTrigger).toBe(marks.triggers[2]);
});

it('goes on after a restart from the second that the exercise has reached', () => {
  ExerciseTimeTracker.trackExercise('en', 'norvale', guideOf([cue(0, 'seconds'), cue(40, 'seconds')]), 600);
  ExerciseTimeTracker.resume(590);
  pass(31);
  expect(spoken).toEqual(['29 en/norvale/40']);
});

it('leaves out cues that were due while the phone slept', () => {
  ExerciseTimeTracker.trackExercise('en', 'norvale', marks, 600);
  pass(200);
  vi.setSystemTime(Date.now() + 300_000);
  BackgroundTimerService.fireDueTimers();
  pass(40);
  expect(spoken).toEqual(['239 en/norvale/0.9']);
});

it.each([
  [true, 1],
  [false, 0],
])('pauses the voice with the exercise only if the guide is resumable: %s', (isResumable, times) => {
  const pause = vi.spyOn(TarvoAudio, 'pause');
  const resume = vi.spyOn(TarvoAudio, 'resume');
  ExerciseTimeTracker.trackExercise('en', 'norvale', guideOf([cue(0.5)], isResumable), 600);
  ExerciseTimeTracker.pause();
  ExerciseTimeTracker.resume(600);
  expect([pause.mock.calls.length, resume.mock.calls.length]).toEqual([times, times]);
});

it('says nothing more about an exercise that was skipped', () => {
  ExerciseTimeTracker.trackExercise('en', 'norvale', marks, 600);
  ExerciseTimeTracker.clearTimers(true);
  ExerciseTimeTracker.resume(600);
  pass(600);
  expect(spoken).toEqual([]);
});
