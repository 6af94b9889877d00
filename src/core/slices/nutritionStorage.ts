import type { PersistConfig } from '@/core/sliceTools';

export const nutritionStorage: Pick<PersistConfig<object>, 'modernise'> = {
  /** Earlier versions have stored these fields in the place of `stage` and `withdrawn`. */
  modernise(stored) {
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
  },
};
