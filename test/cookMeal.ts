import type { MealItem } from '@/records/nutrition';

/** A lunch of the plan. `fields` are those that matter to the test. */
export const cookMeal = (fields: Partial<MealItem> = {}): MealItem => ({
  id: 1,
  outsourceId: 1,
  day: 1,
  week: 1,
  type: 'lunch',
  title: 'Soup',
  calories: 400,
  time: 10,
  photo: '',
  fat: 1,
  carbs: 1,
  protein: 1,
  ingredients: [],
  instructions: { items: [] },
  status: 'pending',
  ...fields,
});
