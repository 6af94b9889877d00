// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { PlanLevelWidget } from './PlanLevelWidget';

vi.mock('@/components', async () => (await import('../../../../test/plainKit')).plainKit());
vi.mock('../ProgressArc', () => ({ ProgressArc: () => null }));

it.each([
  ['default', 'Walk-run rookie'],
  ['beginner', '--'],
] as const)('level 4 of the group "%s" is called "%s"', async (training_group, name) => {
  const store = startStore(function* () {}, {
    user: { userInfo: { training_group } },
    workoutsPlan: { currentLevel: 3 },
  });
  const { page } = await drawScreen(store, <PlanLevelWidget />);
  expect(page.textContent).toContain(`${name}Level 4`);
});
