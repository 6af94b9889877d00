import { MealTypes } from '@/constants/nutrition';
import type { MealItem } from '@/records/nutrition';

export const NutritionFiltersTypes = {
  ALL: 'all',
  SNACK: 'snack',
  BREAKFAST: 'breakfast',
  LUNCH: 'lunch',
  DINNER: 'dinner',
} as const;
export type NutritionFiltersTypes = (typeof NutritionFiltersTypes)[keyof typeof NutritionFiltersTypes];

/** The tabs over the dishes to choose from, in their order. */
export const nutritionCategories = Object.values(NutritionFiltersTypes).map((key) => ({
  key,
  label: `nutrition:${key}`,
}));

/** Both snacks of a day are chosen from the same dishes. */
function getFilterByCategory(type: MealTypes | undefined): NutritionFiltersTypes {
  if (!type) return NutritionFiltersTypes.ALL;
  const isSnack = type === MealTypes.MORNING_SNACK || type === MealTypes.EVENING_SNACK;
  return isSnack ? NutritionFiltersTypes.SNACK : type;
}

/**
 * The dishes of a category that can replace a meal. A dish with the same title, or the same calories, is taken for that
 * meal itself.
 */
export const filterMeals = (
  meals: readonly MealItem[],
  category: NutritionFiltersTypes,
  replaced: MealItem,
) =>
  meals.filter(
    ({ type, title, calories }) =>
      (category === NutritionFiltersTypes.ALL || getFilterByCategory(type) === category) &&
      title !== replaced.title &&
      calories !== replaced.calories,
  );

/** The meal's own, unless the person's diet has no other dish there. */
export function findFirstCategory(
  meals: readonly MealItem[],
  type: MealTypes | undefined,
  replaced: MealItem | undefined,
) {
  const own = getFilterByCategory(type);
  const isEmpty = replaced && filterMeals(meals, own, replaced).length === 0;
  return isEmpty ? NutritionFiltersTypes.ALL : own;
}
