import { afterAll, beforeAll, expect, test } from 'vitest';
import { workoutPhotos } from '@/constants/workoutPhotos';
import type { KnowledgeCategory } from '@/records/knowledge';
import type { ServedPlan } from '@/records/servedPlan';
import { getTarvoPhoto } from '@/utils/getTarvoPhoto';
import { ingredients, recipes } from '../../nutrition/recipes';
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

const workouts = [...new Set(Object.values(workoutPhotos))].map((path) => path?.split('/').at(-1));

test.each([
  ['meals', Object.keys(recipes)],
  ['ingredients', Object.keys(ingredients)],
  ['mobile/workouts', workouts.map((name) => `${name}_1000`)],
  ['mobile/workouts', workouts.map((name) => `${name}_treadmill_1000`)],
])('all %s have a picture', async (folder, names) => {
  expectDrawn(
    await Promise.all(names.map((name) => load(`${backend.url}/assets/images/${folder}/${name}.webp`))),
  );
});

test('articles and rest days name pictures that exist', async () => {
  const { get } = await startPerson(backend);
  const categories = await get<KnowledgeCategory[]>('/api/v2/tips/categories');
  const photos = categories.flatMap(({ photo, articles }) => [photo, ...articles.map((one) => one.photo)]);
  expectDrawn(await Promise.all(photos.map((photo) => load(getTarvoPhoto(photo) ?? ''))));
  const { data } = await get<{ data: ServedPlan }>('/api/plan');
  const days = data.weeks.flatMap((week) => week.days.flatMap(({ photo }) => photo ?? []));
  expectDrawn(await Promise.all([...new Set(days)].map(load)));
  expect(await load(`${backend.url}/assets/images/meals/toString.webp`)).toMatchObject({ status: 404 });
});
