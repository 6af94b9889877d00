import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { Genders, TrainingPlanGroup } from '@/constants/user';
import { createFirstRun } from '@/features/plan/createFirstRun';
import { textsIn } from '../frame/textsIn';
import { buildSections } from '../plan/buildSections';
import { createRestDay } from '../plan/createRestDay';
import { findLimits } from '../plan/findLimits';
import { findLevel } from '../plan/levels';
import { type WorkoutKey, workouts } from '../plan/workouts';
import { startBackend } from '../testing/startBackend';

const folder = path.join(import.meta.dirname, 'files');
const limits = findLimits({});
const surroundings = { assets: '', text: textsIn('en') };

/** Every film that the app asks for, with the exercise that it shows. */
const films = [
  ...(Object.keys(workouts) as WorkoutKey[]).flatMap((workout) => {
    const level = findLevel(TrainingPlanGroup.DEFAULT, 0);
    const sections = Object.values(buildSections(workout, level, level.long, limits, surroundings));
    return sections
      .flatMap(({ exercises }) => exercises)
      .flatMap(({ title, video = {} }) => Object.values(video).map((film) => ({ exercise: title, film })));
  }),
  ...[0, 1, 2].flatMap((day) =>
    createRestDay(day, limits, surroundings).exercises.map(({ key, video }) => ({
      exercise: key,
      film: video,
    })),
  ),
  ...Object.values(Genders).flatMap((gender) =>
    Object.values(createFirstRun(gender).workouts).flatMap((section) =>
      (section?.exercises ?? []).flatMap(({ key, video }) => (video ? { exercise: key, film: video } : [])),
    ),
  ),
];

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

it('each exercise that the app shows has a clip of at most 60 kB, and there are no other clips', async () => {
  // A Mac's Finder leaves hidden files in the folders that it has shown.
  const files = readdirSync(folder).filter((file) => !file.startsWith('.'));
  const clips = new Map(files.map((file) => [file, readFileSync(path.join(folder, file))]));
  expect([...clips.keys()].sort()).toEqual(
    [...new Set(films.map(({ exercise }) => `${exercise}.mp4`))].sort(),
  );
  expect([...clips.values()].filter(({ length }) => length > 60_000)).toEqual([]);
  for (const { exercise, film } of films) {
    const response = await fetch(`${backend.url}/assets/${film.slice(film.indexOf('videos/'))}`);
    const isRight = clips.get(`${exercise}.mp4`)?.equals(Buffer.from(await response.arrayBuffer()));
    expect(isRight, `${film} for ${exercise}`).toBe(true);
  }
});
