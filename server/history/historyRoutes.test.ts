import { afterEach, beforeEach, expect, test } from 'vitest';
import type { HistoryRun, HistoryWorkoutItem } from '@/records/history';
import { startBackend } from '../testing/startBackend';
import { startPerson } from '../testing/startPerson';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(() => backend.close());

test('a workout that was saved as a free run is found whole, not only its first exercise', async () => {
  const { ask, get } = await startPerson(backend);
  const exercise = { distance: 240, total_time: 60, pace: '4', elevation_gain: 5, calories: 10 };
  const { body } = await ask<{ runs: { id: number }[] }>('POST', '/api/v2/workouts', {
    source: 'Tarvo 1.11.12',
    status: 'completed',
    type: 'free-run',
    source_device: 'app',
    mode: 'outdoor',
    time_spent: 150,
    calories: 21,
    completion_date: backend.clock.now.toISOString(),
    runs: [exercise, exercise],
  });
  const way = [52.5, 52.502].map((latitude) => ({ latitude, longitude: 13.4, speed: 4, day_time: '' }));
  for (const [index, { id }] of body.runs.entries()) {
    await ask('POST', `/api/v2/runs/${id}/points`, way.slice(index, index + 1));
  }
  const [workout] = await get<HistoryWorkoutItem[]>('/api/plan/history');
  expect(workout).toMatchObject({ type: 'freeRun', distance: 480, time_spent: 150 });
  const whole = { distance: 480, total_time: 150, elevation_gain: 10, calories: 21, pace: 4 };
  const run = await get<HistoryRun>(`/api/runs/${workout?.free_run_id}`);
  expect(run).toMatchObject({ ...whole, points: way });
});
