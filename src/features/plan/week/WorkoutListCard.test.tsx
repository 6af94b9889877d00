// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { WorkoutListCard } from './WorkoutListCard';

vi.mock('@/components', async () => (await import('../../../../test/plainKit')).plainKit());
vi.mock('@/overlays/IntroducableInfoTile', () => ({ IntroducableInfoTile: () => null }));

it('a narrow card doesn’t part the minutes of a workout from their number', async () => {
  const store = startStore(function* () {}, { workoutsPlan: { fetchDate: '2026-05-11' } });
  const walk = { type: 'workout', activityType: 'planRun', status: 'pending', week: 1, day: 3 } as const;
  const { page } = await drawScreen(
    store,
    <WorkoutListCard workout={{ ...walk, key: 'walk', workouts: {}, duration: 600 }} index={2} />,
  );
  expect(page.textContent).toContain('Wednesday, 13 • 10\u00a0min');
});
