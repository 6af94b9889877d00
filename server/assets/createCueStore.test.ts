import { expect, it } from 'vitest';
import { languages } from '@/constants/languages';
import * as tables from '@/device/audio/audioCues';
import { audioGuideFirstRun10MinsRun, audioGuideFirstRun30MinsWalk } from '@/device/audio/firstRunGuides';
import { textsIn } from '../frame/textsIn';
import { createCueStore } from './createCueStore';
import { findCueText } from './cueTexts';

const cues = Object.values(tables).flatMap((table) => Object.values<string | undefined>(table));
const talks = [audioGuideFirstRun10MinsRun, audioGuideFirstRun30MinsWalk].flatMap(({ triggers }) =>
  triggers.map(({ url }) => url),
);

it.each(Object.values(languages))('has words for every cue of the app in $title', ({ id }) => {
  const urls = id === 'en' ? [...cues, ...talks] : cues;
  const unknown = urls.filter((url) => {
    const [, folder = '', file = ''] = /audio\/.+?\/.+?\/(.+)\/(.+)\.mp3$/.exec(url ?? '') ?? [];
    return !findCueText(id, folder, file);
  });
  expect(urls.length).toBeGreaterThan(250);
  expect(unknown).toEqual([]);
  // The first run is called what the screen calls it.
  expect(findCueText(id, 'names', 'name_running')).toBe(textsIn(id)('exerciseTitles:frRunning'));
});

it.each([
  ['en', 'norvale', 'names/name_plank', true],
  ['de', 'female', 'durations/duration_90', true],
  ['en', 'norvale', 'guides/fr_10min/guide_fr_walk_2', false],
  ['nl', 'female', 'names/name_plank', false],
  ['en', '..', 'names/name_plank', false],
])('speaks %s %s %s: %s', async (language, voice, file, isSpoken) => {
  const findCue = createCueStore();
  const cue = await findCue({ language, voice, file: `${file}.mp3` });
  const samples = cue && new Int16Array(new Uint8Array(cue.subarray(44)).buffer);
  const seconds = (samples?.length ?? 0) / 22_050;
  const loudest = samples?.reduce((loud, sample) => Math.max(loud, Math.abs(sample)), 0) ?? 0;
  expect([seconds > 0.3 && seconds < 5, loudest > 5000]).toEqual([isSpoken, isSpoken]);
});
