import { expect, it } from 'vitest';
import type { TarvoLanguages } from '@/constants/languages';
import type { CueVoice } from '@/records/audio';
import type { WorkoutExercise } from '@/records/plan';
import { createAudioUrlsForExercise } from './createAudioUrlsForExercise';
import { audioGuideFirstRun10MinsRun } from './firstRunGuides';

const announce = (
  exercise: Partial<WorkoutExercise>,
  ...options: [locale?: TarvoLanguages, voice?: CueVoice]
) =>
  createAudioUrlsForExercise(
    { id: 1, key: 'squats', type: 'exercise', title: '', ...exercise },
    ...options,
  )?.map((url) => url.replace(/.*audio\//, '').replace('.mp3', ''));

it.each<[string, Partial<WorkoutExercise>, string[] | undefined]>([
  [
    'its name and time',
    { measure: 'duration', duration: 45 },
    ['names/name_squats', 'durations/duration_45'],
  ],
  [
    'its name alone, if nobody has recorded the time',
    { measure: 'duration', duration: 50 },
    ['names/name_squats'],
  ],
  [
    'a pause that has no name, and how long it is',
    { key: 'pause', type: 'rest', measure: 'duration', duration: 60 },
    ['others/other_stop_and_relax_for', 'durations/duration_60'],
  ],
  ['a pause alone', { key: 'pause', type: 'rest' }, ['others/other_stop_and_relax']],
  ['nothing that was not recorded', { key: 'pause' }, []],
  [
    'the first measure of a benchmark that was recorded',
    { measure: 'benchmark', distance: 1100, duration: 600 },
    ['names/name_squats', 'durations/duration_600'],
  ],
  ['nothing where a guide speaks', { specialAudioGuide: audioGuideFirstRun10MinsRun }, undefined],
])('announces %s', (_what, exercise, expected) => {
  expect(announce(exercise, 'de', 'female')).toEqual(expected?.map((cue) => `de/female/${cue}`));
});

it('lists the time that replaces a distance on a treadmill only for the download', () => {
  const interval = { measure: 'distance', distance: 400, fallbackDuration: 120 } as const;
  expect(announce(interval)).toHaveLength(3);
  expect(announce(interval, 'en', 'norvale')).toHaveLength(2);
});
