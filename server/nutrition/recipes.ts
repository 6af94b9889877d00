import type { TarvoLanguages } from '@/constants/languages';
import { MealTypes } from '@/constants/nutrition';
import { de } from './texts/de';
import { en } from './texts/en';
import { es } from './texts/es';
import { fr } from './texts/fr';
import { it } from './texts/it';

export const texts: Record<TarvoLanguages, typeof en> = { de, en, es, fr, it };

type Group = 'fruit' | 'vegetables' | 'grains' | 'protein' | 'other';
/**
 * The ingredient is left out for people who gave one of these answers in the food questionnaire. "fatty" is no answer,
 * but some diets leave it out.
 */
type Tags = string[];

export interface Ingredient {
  group: Group;
  /** In 100 g or ml: kilocalories, then grams of fat, carbohydrates and protein. */
  nutrients: readonly [kcal: number, fat: number, carbs: number, protein: number];
  tags: Tags;
  unit: 'g' | 'ml' | 'piece';
  /** Of one piece. */
  grams?: number;
}

/** Rounded figures of common food tables, for raw food unless the name says otherwise. */
export const ingredients = {
  apple: piece('fruit', 180, [52, 0.2, 14, 0.3]),
  banana: piece('fruit', 120, [89, 0.3, 23, 1], ['banana']),
  berries: grams('fruit', [50, 0.4, 12, 1]),
  lemon: piece('fruit', 60, [29, 0.3, 9, 1.1]),
  pear: piece('fruit', 180, [57, 0.1, 15, 0.4], ['pears']),

  bell_peppers: grams('vegetables', [31, 0.3, 6, 1], ['bell_peppers', 'nightshades']),
  broccoli: grams('vegetables', [34, 0.4, 7, 2.8], ['broccoli']),
  carrots: grams('vegetables', [41, 0.2, 10, 0.9], ['carrots']),
  cucumber: grams('vegetables', [15, 0.1, 3.6, 0.7]),
  green_beans: grams('vegetables', [31, 0.2, 7, 1.8]),
  onions: piece('vegetables', 110, [40, 0.1, 9.3, 1.1], ['onions']),
  peas: grams('vegetables', [81, 0.4, 14, 5.4]),
  potatoes: grams('vegetables', [77, 0.1, 17, 2], ['potatoes', 'nightshades']),
  spinach: grams('vegetables', [23, 0.4, 3.6, 2.9]),
  sweet_potatoes: grams('vegetables', [86, 0.1, 20, 1.6], ['sweet_potatoes']),
  tomatoes: grams('vegetables', [18, 0.2, 3.9, 0.9], ['tomatoes', 'nightshades']),
  zucchini: grams('vegetables', [17, 0.3, 3.1, 1.2], ['zucchini']),

  bread: grams('grains', [247, 3.4, 41, 13], ['gluten', 'wheat']),
  buckwheat: grams('grains', [343, 3.4, 72, 13]),
  couscous: grams('grains', [376, 0.6, 77, 13], ['couscous', 'gluten', 'wheat']),
  oats: grams('grains', [379, 6.5, 68, 13], ['gluten']),
  pasta: grams('grains', [350, 2.5, 72, 14], ['pasta', 'gluten', 'wheat']),
  quinoa: grams('grains', [368, 6, 64, 14]),
  rice: grams('grains', [365, 0.7, 80, 7]),
  rice_cakes: piece('grains', 9, [387, 2.8, 82, 8]),

  chicken: grams('protein', [120, 2.6, 0, 22], ['poultry']),
  chickpeas: grams('protein', [139, 2.6, 23, 7]),
  eggs: piece('protein', 50, [143, 9.5, 0.7, 13], ['eggs']),
  lentils: grams('protein', [358, 2.2, 63, 24]),
  salmon: grams('protein', [208, 13, 0, 20], ['fish', 'seafood', 'fatty']),
  tofu: grams('protein', [144, 9, 3, 17], ['soy']),
  tuna: grams('protein', [116, 0.8, 0, 26], ['fish', 'seafood']),
  yogurt: grams('protein', [61, 3.3, 4.7, 3.5], ['lactose', 'dairy']),

  almonds: grams('other', [579, 50, 22, 21], ['nuts', 'fatty']),
  olive_oil: { group: 'other', nutrients: [805, 91, 0, 0], tags: [], unit: 'ml' },
} satisfies Record<string, Ingredient>;

export type IngredientKey = keyof typeof ingredients;
export const findIngredient = (key: IngredientKey): Ingredient => ingredients[key];

interface Recipe {
  types: readonly MealTypes[];
  /** Minutes. */
  time: number;
  /** The amounts are sent in ounces, even to people with metric units: the app converts them. */
  isInOunces?: boolean;
  amounts: Partial<Record<IngredientKey, number>>;
}

const { BREAKFAST, LUNCH, DINNER, MORNING_SNACK, EVENING_SNACK } = MealTypes;
const snacks = [MORNING_SNACK, EVENING_SNACK];

/**
 * A day of these recipes has about 1950 kcal. Some of each type suit everybody, because none of their ingredients has a
 * tag. Keep them so: otherwise people who avoid many things would always get the same dishes.
 */
export const recipes = {
  buckwheat_porridge: { types: [BREAKFAST], time: 10, amounts: { buckwheat: 80, apple: 1, berries: 80 } },
  yogurt_oats: { types: [BREAKFAST], time: 10, amounts: { yogurt: 200, oats: 60, banana: 1 } },
  eggs_toast: { types: [BREAKFAST], time: 10, amounts: { eggs: 2, bread: 80, tomatoes: 100, olive_oil: 5 } },
  buckwheat_pancakes: {
    types: [BREAKFAST],
    time: 25,
    amounts: { buckwheat: 80, apple: 0.5, berries: 100, olive_oil: 5 },
  },
  chickpea_rice_cakes: {
    types: [BREAKFAST],
    time: 10,
    amounts: { rice_cakes: 4, chickpeas: 150, cucumber: 100, lemon: 0.5, olive_oil: 5 },
  },

  quinoa_bowl: {
    types: [LUNCH],
    time: 25,
    amounts: { quinoa: 80, chickpeas: 120, cucumber: 150, spinach: 50, olive_oil: 10 },
  },
  chicken_couscous: {
    types: [LUNCH],
    time: 20,
    amounts: { couscous: 80, chicken: 130, zucchini: 150, bell_peppers: 100, olive_oil: 10 },
  },
  tuna_salad: {
    types: [LUNCH],
    time: 30,
    amounts: { potatoes: 300, tuna: 120, green_beans: 150, olive_oil: 15 },
  },
  rice_salad: {
    types: [LUNCH],
    time: 25,
    amounts: { rice: 75, green_beans: 150, chickpeas: 120, lemon: 0.5, olive_oil: 10 },
  },
  lentil_patties: {
    types: [LUNCH],
    time: 40,
    amounts: { lentils: 75, buckwheat: 50, cucumber: 200, lemon: 0.5, olive_oil: 10 },
  },

  lentil_rice: {
    types: [DINNER],
    time: 20,
    amounts: { lentils: 80, rice: 60, spinach: 150, olive_oil: 10 },
  },
  salmon_broccoli: { types: [DINNER], time: 30, amounts: { salmon: 130, potatoes: 250, broccoli: 200 } },
  tomato_pasta: {
    types: [DINNER],
    time: 25,
    amounts: { pasta: 90, tomatoes: 250, lentils: 40, olive_oil: 10 },
  },
  tofu_sweet_potatoes: {
    types: [DINNER],
    time: 40,
    amounts: { tofu: 150, sweet_potatoes: 250, broccoli: 150, olive_oil: 10 },
  },
  chickpea_stew: {
    types: [DINNER],
    time: 30,
    isInOunces: true,
    amounts: { chickpeas: 180, tomatoes: 200, rice: 50, onions: 2, lemon: 0.5, olive_oil: 5 },
  },
  pea_quinoa: { types: [DINNER], time: 20, amounts: { quinoa: 90, peas: 200, lemon: 0.5, olive_oil: 10 } },

  apple_rice_cakes: { types: snacks, time: 2, amounts: { apple: 1, rice_cakes: 3 } },
  carrots_dip: { types: snacks, time: 10, amounts: { carrots: 150, chickpeas: 80, olive_oil: 5 } },
  yogurt_pear: { types: snacks, time: 5, amounts: { yogurt: 150, pear: 1 } },
  banana_almonds: { types: snacks, time: 1, amounts: { banana: 1, almonds: 15 } },
  roasted_chickpeas: { types: snacks, time: 35, amounts: { chickpeas: 110, olive_oil: 5 } },
} satisfies Record<string, Recipe>;

export type RecipeKey = keyof typeof recipes;
export const findRecipe = (key: RecipeKey): Recipe => recipes[key];

function grams(group: Group, nutrients: Ingredient['nutrients'], tags: Tags = []): Ingredient {
  return { group, nutrients, tags, unit: 'g' };
}

function piece(
  group: Group,
  weight: number,
  nutrients: Ingredient['nutrients'],
  tags: Tags = [],
): Ingredient {
  return { group, nutrients, tags, unit: 'piece', grams: weight };
}
