import type { Plain } from '@/core/persistence/changes';
import type { PersistConfig } from '@/core/sliceTools';
import { readField } from '@/utils/readField';

export const nutritionStorage: Pick<PersistConfig<object>, 'modernise'> = {
  modernise: (stored) => withStage(withoutBrokenList(stored)),
};

/** Earlier versions stored shopping lists unchecked. One whose ingredients are missing would break the Eat tab. */
function withoutBrokenList(stored: Plain): Plain {
  const categories = readField(stored.shoppingList, 'categories');
  if (!Array.isArray(categories)) return stored;
  const isWhole = categories.every((category) => Array.isArray(readField(category, 'ingredients')));
  return isWhole ? stored : { ...stored, shoppingList: undefined };
}

/** Earlier versions have stored these fields in the place of `stage` and `withdrawn`. */
function withStage(stored: Plain): Plain {
  if (!('isPreparingMeals' in stored)) return stored;
  const {
    isPreparingMeals,
    isFailed,
    isExpired,
    isOutdated: _unused,
    withdrawnMeal: meal,
    withdrawnAt: at = new Date(0).toISOString(),
    hasUnheardAllergy: isUnheard = false,
    ...state
  } = stored;
  if (isFailed) state.stage = 'failed';
  if (isExpired) state.stage = 'expired';
  if (isPreparingMeals) state.stage = 'preparing';
  if (meal !== undefined || isUnheard) state.withdrawn = { meal, at, isUnheard };
  return state;
}
