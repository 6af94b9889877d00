import type { MealTypes, NutritionStatus } from '@/constants/nutrition';
import type { TarvoPhoto } from '@/utils/getTarvoPhoto';

/** An ingredient as the meal screen shows it. The amount can be a text such as "1/2", "2 1/2" or "2-3", or missing. */
export interface IngredientRow {
  label: string;
  count?: number | string;
  unit: string;
}

export interface MealInstructions {
  items: string[];
  note?: { suffix: string; content: string };
}

interface MealBase {
  id: number | string;
  /** The id of the recipe. The same dish on several days has the same one. */
  outsourceId: number | string;
  /** Counted from 1, as is `week`. */
  day: number;
  week: number;
  type: MealTypes;
  title: string;
  calories: number;
  /** Minutes of preparation. */
  time: number;
  photo: TarvoPhoto;
  thumbnail?: TarvoPhoto;
  /** Grams, as `carbs` and `protein`. */
  fat: number;
  carbs: number;
  protein: number;
  status: NutritionStatus;
}

/** A meal as the server sends it. */
export interface ServedMeal extends MealBase {
  ingredients?: { title: string; measurement?: string }[];
  instructions?: string;
}

/** A meal made ready to be shown. */
export interface MealItem extends MealBase {
  ingredients: IngredientRow[];
  instructions: MealInstructions;
  /** When its status was last changed on this phone, in milliseconds since the epoch. */
  alterTimestamp?: number;
}

/** The days a shopping list covers, from today to the last day of the person's week. */
export interface ShoppingListKeys {
  /** Places in the person's week, 1 to 7. */
  days: number[];
  /** "yyyy-MM-dd", as `bought_to`. */
  bought_from: string;
  bought_to: string;
}

export interface ShoppingListIngredient {
  id: number | string;
  name: string;
  image?: TarvoPhoto;
  amount: number | string;
  units: string;
  size?: string;
  quantity?: number;
  is_bought: boolean;
}

/** An ingredient that was ticked, or whose tick was taken away, in the shopping list of these days. */
export interface ShoppingListTick
  extends Pick<ShoppingListIngredient, 'id' | 'is_bought'>,
    Pick<ShoppingListKeys, 'bought_from' | 'bought_to'> {}

export interface ShoppingListData {
  categories: { title: string; ingredients: ShoppingListIngredient[] }[];
  is_finished: boolean;
}
