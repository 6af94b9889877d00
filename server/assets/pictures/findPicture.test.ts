import { afterAll, beforeAll, expect, it } from 'vitest';
import { configData } from '@/config/configData';
import { TrainingPlanGroup } from '@/constants/user';
import { workoutPhotos } from '@/constants/workoutPhotos';
import type { KnowledgeCategory } from '@/records/knowledge';
import type { ServedPlan } from '@/records/servedPlan';
import { getTarvoPhoto } from '@/utils/getTarvoPhoto';
import { textsIn } from '../../frame/textsIn';
import { ingredients, recipes } from '../../nutrition/recipes';
import { buildSections } from '../../plan/buildSections';
import { createRestDay } from '../../plan/createRestDay';
import { findLimits } from '../../plan/findLimits';
import { findLevel } from '../../plan/levels';
import { type WorkoutKey, workouts } from '../../plan/workouts';
import { startBackend } from '../../testing/startBackend';
import { startPerson } from '../../testing/startPerson';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

const load = async (address: string) => {
  const reply = await fetch(address);
  return { address, status: reply.status, picture: await reply.text() };
};

/** Every address has a picture of its own, of less than 25 kB, in which no calculation went wrong. */
function expectDrawn(pictures: Awaited<ReturnType<typeof load>>[]) {
  expect(pictures.filter(({ status }) => status !== 200).map(({ address }) => address)).toEqual([]);
  expect(new Set(pictures.map(({ picture }) => picture)).size).toBe(pictures.length);
  for (const { address, picture } of pictures) {
    expect(picture, address).not.toMatch(/NaN|undefined|null/);
    expect(picture.length, address).toBeLessThan(25_000);
  }
}

const scenes = [...new Set(Object.values(workoutPhotos))].map((path) => path?.split('/').at(-1));

it.each([
  ['meals', Object.keys(recipes)],
  ['ingredients', Object.keys(ingredients)],
  ['mobile/workouts', scenes.map((name) => `${name}_1000`)],
  ['mobile/workouts', scenes.map((name) => `${name}_treadmill_1000`)],
])('all %s have a picture', async (folder, names) => {
  expectDrawn(
    await Promise.all(names.map((name) => load(`${backend.url}/assets/images/${folder}/${name}.webp`))),
  );
});

it('articles and rest days name pictures that exist', async () => {
  const { get } = await startPerson(backend);
  const categories = await get<KnowledgeCategory[]>('/api/v2/tips/categories');
  const photos = categories.flatMap(({ photo, articles }) => [photo, ...articles.map((one) => one.photo)]);
  expectDrawn(await Promise.all(photos.map((photo) => load(getTarvoPhoto(photo) ?? ''))));
  const { data } = await get<{ data: ServedPlan }>('/api/plan');
  const days = data.weeks.flatMap((week) => week.days.flatMap(({ photo }) => photo ?? []));
  expectDrawn(await Promise.all([...new Set(days)].map(load)));
  expect(await load(`${backend.url}/assets/images/meals/toString.webp`)).toMatchObject({ status: 404 });
});

it('each exercise that a plan can have names a picture that exists', async () => {
  const surroundings = { assets: `${backend.url}/assets/`, text: textsIn('en') };
  const { DEFAULT, TEN_K, TWENTY_ONE_K } = TrainingPlanGroup;
  const levels = [DEFAULT, TEN_K, TWENTY_ONE_K].flatMap((group) => {
    const { min, max } = configData.training_plan_levels_per_group[group];
    return Array.from({ length: max - min + 1 }, (_, index) => findLevel(group, min + index));
  });
  const oneOfEachWay = [...new Map(levels.map((level) => [level.way, level])).values()];
  const exercises = [[], ['joints_or_knee_pain'], ['joints_or_knee_pain', 'back_pain']].flatMap(
    (problems) => {
      const limits = findLimits({ answers: { problems } });
      const sections = (Object.keys(workouts) as WorkoutKey[]).flatMap((workout) =>
        oneOfEachWay.flatMap((level) =>
          Object.values(buildSections(workout, level, level.long, limits, surroundings)),
        ),
      );
      return [...sections, ...[0, 1, 2].map((day) => createRestDay(day, limits, surroundings))].flatMap(
        (section): { photo: string }[] => section.exercises,
      );
    },
  );
  expectDrawn(await Promise.all([...new Set(exercises.map(({ photo }) => photo))].map(load)));
});
