import { expect, it } from 'vitest';
import { cookMeal } from '../../../../test/cookMeal';
import { findFirstCategory } from './mealCategories';

const soup = cookMeal({ title: 'Soup', calories: 400 });
const stew = cookMeal({ title: 'Stew', calories: 500 });
const banana = cookMeal({ title: 'Banana', calories: 100, type: 'morning_snack' });
const nuts = cookMeal({ title: 'Nuts', calories: 200, type: 'evening_snack' });

it.each([
  ['the others of its category', [soup, stew, banana], soup, 'lunch'],
  ['the other snacks', [soup, banana, nuts], nuts, 'snack'],
  ['all dishes, if its category has no other', [soup, banana], soup, 'all'],
])('the dishes that can replace a meal begin with %s', (_, meals, replaced, expected) => {
  expect(findFirstCategory(meals, replaced.type, replaced)).toBe(expected);
});
