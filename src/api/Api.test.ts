import { createServer } from 'node:http';
import axios from 'axios';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { config } from '@/config/config';
import type { RunningWorkoutPayload } from '@/records/run';
import { Api } from './Api';
import { changeBaseUrl, setAuthorizationHeader } from './apiClient';

/** A server that answers each request with its method, address and body. */
const mirror = createServer(async (request, response) => {
  const texts: Buffer[] = [];
  for await (const text of request) texts.push(text);
  const body = Buffer.concat(texts).toString();
  response.setHeader('Content-Type', 'application/json');
  response.end(JSON.stringify([`${request.method} ${request.url}`, ...(body ? [JSON.parse(body)] : [])]));
});
beforeAll(async () => {
  await new Promise<void>((resolve) => mirror.listen(0, '127.0.0.1', resolve));
  const address = mirror.address();
  const url = `http://127.0.0.1:${typeof address === 'object' && address?.port}/`;
  changeBaseUrl(url);
  config.GOOGLE_MAPS_BASE_URL = `${url}maps/`;
  config.GOOGLE_API_KEY = 'key';
  setAuthorizationHeader('token');
});
afterAll(() => {
  mirror.closeAllConnections();
  mirror.close();
});

const workout: RunningWorkoutPayload = {
  type: 'free-run',
  runs: [],
  day_id: undefined,
  source_device: 'app',
  mode: 'outdoor',
  time_spent: 60,
  calories: 5,
  completion_date: new Date('2024-03-05T10:00:00Z'),
};
const { day_id, ...sent } = workout;
const sentWorkout = { ...sent, source: 'Tarvo 1.0.0', completion_date: '2024-03-05T10:00:00.000Z' };

it.each<[string, () => Promise<{ data: unknown }>, unknown[]]>([
  ['the number of the usual funnel if none is given', () => Api.getQuiz(), ['GET /api/funnels/6/quizzes']],
  [
    'a request for the first page if none is given',
    () => Api.getHistoryWorkouts(),
    ['GET /api/plan/history?page=0&per_page=10'],
  ],
  [
    'no field that has no value',
    () => Api.createStreakGoal(3),
    ['POST /api/client/streaks', { streak_goal: 3 }],
  ],
  [
    'the days of a shopping list in the given order',
    () => Api.getShoppingList([4, 2], '2024-03-05', '2024-03-10'),
    ['GET /api/shopping-list?days[]=4&days[]=2&bought_from=2024-03-05&bought_to=2024-03-10'],
  ],
  [
    'the dates of a shopping list that has no days',
    () => Api.getShoppingList([], 'a', 'b'),
    ['GET /api/shopping-list?&bought_from=a&bought_to=b'],
  ],
  [
    'a run as completed if no status is given',
    () => Api.saveRunningWorkout(workout),
    ['POST /api/v2/workouts', { ...sentWorkout, status: 'completed' }],
  ],
  [
    'the status of a run if one is given',
    () => Api.saveRunningWorkout({ ...workout, status: 'free_run' }),
    ['POST /api/v2/workouts', { ...sentWorkout, status: 'free_run' }],
  ],
  [
    'the id of an edited workout in the address alone',
    () => Api.updateHistoryWorkout({ workout_status_id: 7, effort: 3 }),
    ['PATCH /api/v2/workouts/7', { effort: 3 }],
  ],
  [
    'the reason why somebody deletes their account',
    () => Api.postDeletionReasons('x'),
    ['DELETE /api/client', { reason: 'x' }],
  ],
  [
    'an encoded path to the maps service',
    () => Api.getElevations('_p~iF\\`@|#&?'),
    ['GET /maps/elevation/json?key=key&locations=enc:_p~iF%5C%60%40%7C%23%26%3F'],
  ],
  [
    'slashes in the code of a lead as a part of the code',
    () => Api.getSummary('../client/settings?'),
    ['GET /api/leads/..%2Fclient%2Fsettings%3F/summary'],
  ],
  [
    'a code of two dots as a code, not as the way to another folder',
    () => Api.getSummary('..'),
    ['GET /api/leads/%252E%252E/summary'],
  ],
])('sends %s', async (_, send, asked) => {
  expect((await send()).data).toEqual(asked);
});

it.each<[string, () => Promise<unknown>, number]>([
  ['the profile after 30 seconds, since a whole screen waits for it', Api.getMe, 30_000],
  [
    'a run after a minute, since the person waits on the summary',
    () => Api.saveRunningWorkout(workout),
    60_000,
  ],
  [
    'the points of a run after five minutes, since they can be megabytes',
    () => Api.saveRunningPoints([], 7),
    300_000,
  ],
  [
    'the elevations after 15 seconds, since the run can be saved without them',
    () => Api.getElevations('x'),
    15_000,
  ],
])('gives up on %s', async (_, send, timeout) => {
  const request = vi.spyOn(axios, 'request');
  await send();
  expect(request).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ timeout }));
  request.mockRestore();
});

it('names a visitor without an account by a random id that stays', async () => {
  const view = (userId?: string) => Api.viewedExperiment('colour', 1, userId, '2024-03-05T10:00:00');
  const [, first] = (await view()).data as unknown[];
  const [, second] = (await view()).data as unknown[];
  expect(first).toEqual({
    variation_id: 1,
    timestamp: '2024-03-05T10:00:00',
    platform: 'MOBILE',
    anonymous_id: expect.stringMatching(/^[\da-f-]{32,}$/),
  });
  expect(second).toEqual(first);
  expect(((await view('ada')).data as unknown[])[1]).not.toHaveProperty('anonymous_id');
});
