// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { processMealIngredients } from '../processMeal';
import { IngredientsList } from './IngredientsList';

vi.mock('@/components', async () => (await import('../../../../test/plainKit')).plainKit());

it.each([
  ['2 cups', 'Apples2 cups'],
  ['to taste', 'Applesto taste'],
  ['2', 'Apples'],
])('a recipe with “%s” says “%s”', async (measurement, expected) => {
  const items = processMealIngredients([{ title: 'Apples', measurement }], 'metric');
  const { page } = await drawScreen(
    startStore(function* () {}),
    <IngredientsList titleKey="ingredients" items={items} />,
  );
  expect(page.textContent).toBe(expected);
});
