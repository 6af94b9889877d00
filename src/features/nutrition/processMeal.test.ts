import { describe, expect, it } from 'vitest';
import { multiplyIngredient } from './amounts';
import { processMealIngredients, processMealInstructions } from './processMeal';

/** The rows of the screen for one, two and three servings. */
function readServings(measurement: string, unitSystem: 'metric' | 'imperial' = 'metric') {
  const [{ count, unit } = { count: '', unit: '' }] = processMealIngredients(
    [{ title: 'Food', measurement }],
    unitSystem,
  );
  return [1, 2, 3].map((servings) => `${multiplyIngredient(count, servings)} ${unit}`.trim()).join(' | ');
}

describe('an amount is multiplied as a whole', () => {
  it.each([
    ['200 g', '200 g | 400 g | 600 g'],
    ['500g', '500 g | 1000 g | 1500 g'],
    ['1,000 g', '1000 g | 2000 g | 3000 g'],
    ['12.5 g', '12.5 g | 25 g | 37.5 g'],
    ['0,5 l', '0.5 l | 1 l | 1.5 l'],
    ['0.1 tsp', '0.1 tsp | 0.2 tsp | 0.3 tsp'],
    ['0 g', '0 g | 0 g | 0 g'],
    ['2/4 cup', '1/2 cup | 1 cup | 1 1/2 cup'],
    ['1½ cups', '1 1/2 cups | 3 cups | 4 1/2 cups'],
    ['2 1/2 cups', '2 1/2 cups | 5 cups | 7 1/2 cups'],
    ['1-3/4 cups', '1 3/4 cups | 3 1/2 cups | 5 1/4 cups'],
    ['⅓ – ½ cup', '1/3 – 1/2 cup | 2/3 – 1 cup | 1 – 1 1/2 cup'],
    ['½-½ tsp', '1/2-1/2 tsp | 1-1 tsp | 1 1/2-1 1/2 tsp'],
    ['2-3 cloves', '2-3 cloves | 4-6 cloves | 6-9 cloves'],
    ['2 (400 g) cans', '2 (400 g) cans | 4 (400 g) cans | 6 (400 g) cans'],
    ['1 cup (240 ml/8 oz)', '1 cup\n(240 ml/8 oz) | 2 cup\n(240 ml/8 oz) | 3 cup\n(240 ml/8 oz)'],
    ['1 cup (large)', '1 cup (large) | 2 cup (large) | 3 cup (large)'],
    ['10-inch tortilla', '10-inch tortilla | 10-inch tortilla | 10-inch tortilla'],
    ['to taste', 'to taste | to taste | to taste'],
    ['1/0 cup', 'cup | cup | cup'],
    ['8 oz', '227 g | 454 g | 681 g'],
    ['1/2 oz', '14 g | 28 g | 42 g'],
    ['2½-3 oz', '71-85 g | 142-170 g | 213-255 g'],
    ['8 fl oz', '8 fl oz | 16 fl oz | 24 fl oz'],
  ])('%s', (measurement, expected) => {
    expect(readServings(measurement)).toBe(expected);
  });

  it('stays in ounces for people who use imperial units', () => {
    expect(readServings('8 oz', 'imperial')).toBe('8 oz | 16 oz | 24 oz');
  });
});

it.each([
  [
    '1. Mix the flour.\r\n \n 2. Bake 20 min.\n*TIP: serve warm at 18:30.',
    ['Mix the flour.', 'Bake 20 min.'],
    { suffix: 'Tip', content: 'Serve warm at 18:30.' },
  ],
  [
    '9. Stir.\n10.Rest.\n2.5 l of water go in last.',
    ['Stir.', 'Rest.', '2.5 l of water go in last.'],
    undefined,
  ],
  [
    'Bake it. *Tip: keep warm\n*Idée : share it',
    ['Bake it.'],
    { suffix: 'Tip', content: 'Keep warm\n\nShare it' },
  ],
  ['Add 2 * 3 eggs: one by one', ['Add 2 * 3 eggs: one by one'], undefined],
  [undefined, [], undefined],
])('reads the steps of %j', (text, items, note) => {
  expect(processMealInstructions(text)).toEqual(note ? { items, note } : { items });
});
