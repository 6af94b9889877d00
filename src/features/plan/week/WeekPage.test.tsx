// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import type { PlanDay } from '@/records/plan';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { WeekPage } from './WeekPage';

vi.mock('@/components', async () => (await import('../../../../test/plainKit')).plainKit());
vi.mock('./WorkoutListCard', () => ({ WorkoutListCard: () => null }));

const restDay: PlanDay = {
  key: 'rest',
  type: 'rest',
  status: 'pending',
  activityType: 'workoutUpsell',
  workouts: {},
};
const training: PlanDay = { ...restDay, type: 'workout', activityType: 'planRun' };

it.each<[string, PlanDay[], boolean]>([
  ['can be moved in a week of training', [restDay, training], true],
  [
    'can’t be moved in a week that was begun after its last training day',
    [restDay, { ...restDay, type: 'upsell' }],
    false,
  ],
])('the workouts %s', async (_week, days, isOffered) => {
  const { find } = await drawScreen(
    startStore(function* () {}),
    <WeekPage week={0} days={days} />,
  );
  expect(Boolean(find('Reschedule workouts'))).toBe(isOffered);
});
