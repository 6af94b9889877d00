import { afterEach, beforeEach, expect, it } from 'vitest';
import type { HistoryRun, HistoryWorkoutItem } from '@/records/history';
import type { ServedPlan } from '@/records/servedPlan';
import { startBackend } from '../testing/startBackend';
import { startPerson } from '../testing/startPerson';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(() => backend.close());

it('a free run that consists of several exercises is shown as one run, with all of their points', async () => {
  const { ask, get } = await startPerson(backend);
  const exercise = { distance: 240, total_time: 60, pace: '4', elevation_gain: 5, calories: 10 };
  const { body } = await ask<{ runs: { id: number }[] }>('POST', '/api/v2/workouts', {
    source: 'Tarvo 1.11.12',
    status: 'completed',
    type: 'free-run',
    source_device: 'app',
    mode: 'outdoor',
    time_spent: 180,
    calories: 21,
    completion_date: backend.clock.now.toISOString(),
    runs: [
      { ...exercise, total_time: 90, hr_average: 168 },
      exercise,
      { ...exercise, total_time: 30, hr_average: 112 },
    ],
  });
  const way = [52.5, 52.502].map((latitude) => ({ latitude, longitude: 13.4, speed: 4, day_time: '' }));
  for (const [index, { id }] of body.runs.entries()) {
    await ask('POST', `/api/v2/runs/${id}/points`, way.slice(index, index + 1));
  }
  const [workout] = await get<HistoryWorkoutItem[]>('/api/plan/history');
  expect(workout).toMatchObject({ type: 'freeRun', distance: 720, time_spent: 180, hr_average: 154 });
  const whole = {
    distance: 720,
    total_time: 180,
    elevation_gain: 15,
    calories: 21,
    pace: 4,
    hr_average: 154,
  };
  const run = await get<HistoryRun>(`/api/runs/${workout?.free_run_id}`);
  expect(run).toMatchObject({ ...whole, points: way });
});

it('after a change of level, the runs of this week count for the new level, too', async () => {
  const { ask, get, pass } = await startPerson(backend);
  const run = async (weekday: number) => {
    const { data } = await get<{ data: ServedPlan }>('/api/plan');
    await ask('POST', '/api/v2/workouts', {
      source: 'Tarvo 1.11.12',
      status: 'completed',
      type: 'workout',
      day_id: data.weeks[0]?.days[weekday]?.id,
      source_device: 'app',
      mode: 'outdoor',
      time_spent: 900,
      calories: 140,
      completion_date: new Date(backend.clock.now.getTime() + weekday * 1000).toISOString(),
      // 500 seconds of running, and 300 of stretching.
      runs: [{ distance: 2000, total_time: 800, pace: '4', elevation_gain: 10, calories: 140 }],
    });
  };
  await run(0);
  await pass(2);
  await run(2);
  // Friday's workout, done on Wednesday. The new plan has another workout for Friday, so this one doesn't count there.
  await run(4);
  await ask('PATCH', '/api/plan/reset', { score: 4, trigger: 'manual' });
  const old = { runsCompleted: 3, displayDistance: '6 km', displayTime: '40:00', displayPace: '4:10 /km' };
  expect(await get('/api/statistics/levels')).toMatchObject({
    data: { 1: old, 4: { runsCompleted: 2, displayDistance: '4 km', displayTime: '26:40' } },
  });

  await pass(2);
  await run(4);
  expect(await get('/api/statistics/levels')).toMatchObject({ data: { 1: old, 4: old } });

  await ask('PATCH', '/api/plan/reset', { score: 1, trigger: 'manual' });
  // Two weeks later there is a new plan for the same level, and its figures start at zero.
  await pass(14);
  await run(4);
  expect(await get('/api/statistics/levels')).toMatchObject({
    data: { 1: { runsCompleted: 1, displayDistance: '2 km', displayTime: '13:20' }, 4: old },
  });
});
