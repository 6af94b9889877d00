// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { drawScreen } from '../../../test/drawScreen';
import { startStore } from '../../../test/startStore';
import { RecentMeals } from './RecentMeals';

vi.mock('@/components', async () => (await import('../../../test/plainKit')).plainKit());

it.each([
  ['usual', true],
  ['expired', false],
] as const)('while the meal plan is "%s", its last meals are shown: %s', async (stage, isShown) => {
  const meals = [{ id: 1, title: 'Porridge', type: 'breakfast', status: 'consumed' }] as const;
  const store = startStore(function* () {}, { nutrition: { stage, meals: [...meals] } });
  const { page } = await drawScreen(store, <RecentMeals />);
  expect(page.textContent?.includes('Recent meals')).toBe(isShown);
});
