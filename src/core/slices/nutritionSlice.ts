import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { differenceInCalendarDays } from 'date-fns';
import { MEALS_PER_DAY, NutritionStatus } from '@/constants/nutrition';
import { createSelector } from '@/core/createSelector';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import type { MealItem, ShoppingListKeys } from '@/records/nutrition';
import type { CurrentDay } from '@/records/plan';
import { getEndOfWeekWithStartsOn, parseTarvoDate, toTarvoDate } from '@/utils/dates';
import { validShoppingList } from '@/utils/validShoppingList';
import { userSelectors } from './userSlice';

export interface NutritionState {
  /** The whole plan, five meals a day in the order of the days. */
  meals?: MealItem[];
  /** "yyyy-MM-dd": the Monday from which the plan's days are counted. */
  fetchDate?: string;
  currentDay: CurrentDay;
  isPreparingMeals: boolean;
  isFailed: boolean;
  isExpired: boolean;
  shoppingListKeys?: ShoppingListKeys;
}

const initialState: NutritionState = {
  currentDay: { day: 0, week: 0 },
  isPreparingMeals: false,
  isFailed: false,
  isExpired: false,
};

type MealId = MealItem['id'];

export const NutritionSlice = createSlice({
  name: 'nutrition',
  initialState,
  reducers: {
    fetchMeals: unchanged,
    refreshDay: { prepare: (force = false) => ({ payload: force }), reducer: unchanged },
    setMeals: {
      prepare: (meals: MealItem[], fetchDate: string) => ({ payload: { meals, fetchDate } }),
      reducer: (state, { payload }: PayloadAction<{ meals: MealItem[]; fetchDate: string }>) => ({
        ...state,
        ...payload,
      }),
    },
    setCurrentDay(state, { payload }: PayloadAction<CurrentDay>) {
      state.currentDay = payload;
    },
    setPreparingMeals(state, { payload }: PayloadAction<boolean>) {
      state.isPreparingMeals = payload;
    },
    setIsFailed(state, { payload }: PayloadAction<boolean>) {
      state.isFailed = payload;
    },
    setExpired(state, { payload }: PayloadAction<boolean>) {
      state.isExpired = payload;
    },

    changeMealStatus: {
      prepare: (meal: MealItem, status: NutritionStatus) => ({ payload: { meal, status } }),
      reducer: unchanged,
    },
    setMealStatus: {
      prepare: (meal: Pick<MealItem, 'id'>, status: NutritionStatus) => ({
        payload: { status, meal },
        meta: { changedAt: Date.now() },
      }),
      reducer(
        state,
        {
          payload,
          meta,
        }: PayloadAction<
          { status: NutritionStatus; meal: Pick<MealItem, 'id'> },
          string,
          { changedAt: number }
        >,
      ) {
        const meal = state.meals?.find(({ id }) => id === payload.meal.id);
        if (!meal) return;
        meal.status = payload.status;
        meal.alterTimestamp = meta.changedAt;
      },
    },
    changeMeal: {
      prepare: (from: MealId, to: MealId, onDone?: () => void) => ({ payload: { from, to, onDone } }),
      reducer: unchanged,
    },
    setChangedMeal: {
      prepare: (order: number, meal: MealItem) => ({ payload: { order, meal } }),
      reducer(state, { payload }: PayloadAction<{ order: number; meal: MealItem }>) {
        if (state.meals) state.meals[payload.order] = payload.meal;
      },
    },

    setShoppingListKeys(state, { payload }: PayloadAction<ShoppingListKeys>) {
      const { bought_from, bought_to } = state.shoppingListKeys ?? {};
      if (payload.bought_from !== bought_from || payload.bought_to !== bought_to) {
        state.shoppingListKeys = payload;
      }
    },
    resetShoppingListKeys(state) {
      state.shoppingListKeys = undefined;
    },
    finishShoppingList: unchanged,
    clearNutritionState: () => initialState,
  },
});

export const nutritionConfig: PersistConfig<NutritionState> = { key: 'nutrition', blacklist: ['isFailed'] };

interface WithNutrition {
  nutrition: NutritionState;
}

const noMeals: MealItem[] = [];

const getMeals = ({ nutrition }: WithNutrition) => nutrition.meals;
const getCurrentDay = ({ nutrition }: WithNutrition) => nutrition.currentDay;
const getShoppingListKeys = ({ nutrition }: WithNutrition) => nutrition.shoppingListKeys;

const getMeal = (mealId: MealId) =>
  createSelector([getMeals], (meals) => meals?.find(({ id }) => id === mealId));

/** The days of a plan are counted from 0; one that is not complete has no meals. */
const getMealsWithDayIndex = (day: number) =>
  createSelector([getMeals], (meals = noMeals) => {
    const end = (day + 1) * MEALS_PER_DAY;
    return end > meals.length ? noMeals : meals.slice(end - MEALS_PER_DAY, end);
  });

export const nutritionSelectors = {
  getMeals,
  getFetchDate: ({ nutrition }: WithNutrition) => nutrition.fetchDate,
  getCurrentDay,
  getShoppingListKeys,
  getIsFailed: ({ nutrition }: WithNutrition) => nutrition.isFailed,
  getIsPreparingMeals: ({ nutrition }: WithNutrition) => nutrition.isPreparingMeals,
  getIsExpired: ({ nutrition }: WithNutrition) => nutrition.isExpired,
  getMeal,
  getMealWithId: getMeal,
  getMealsWithDayIndex,
  getMealsStatusWithDayIndex: (day: number) =>
    createSelector([getMealsWithDayIndex(day)], (meals) => {
      const done = meals.filter(({ status }) => status === NutritionStatus.DONE).length;
      return {
        isCompleted: done > 0 && done === meals.length,
        isEmpty: done === 0,
        completedPercentage: done / (meals.length || 1),
      };
    }),
  /** Those whose status was changed last, the latest at the end; without a time they count as just changed. */
  getLastThreeMeals: createSelector([getMeals], (meals = noMeals) =>
    meals
      .filter(({ status }) => status !== NutritionStatus.PENDING)
      .sort((a, b) => compare(a.alterTimestamp ?? Infinity, b.alterTimestamp ?? Infinity))
      .slice(-3),
  ),
  /** One meal for each recipe. */
  getUniqueMeals: createSelector([getMeals], (meals = noMeals) => {
    const byRecipe = new Map<MealId, MealItem>();
    for (const meal of meals) if (!byRecipe.has(meal.outsourceId)) byRecipe.set(meal.outsourceId, meal);
    return [...byRecipe.values()];
  }),
  hasMeals: (state: WithNutrition & Parameters<typeof userSelectors.getWantsMeals>[0]) =>
    !state.nutrition.isPreparingMeals && !state.nutrition.isExpired && userSelectors.getWantsMeals(state),
  /** The stored days while they last, else those from today to the end of the person's week. */
  getShoppingListValidKeys: createSelector(
    [getShoppingListKeys, getCurrentDay, userSelectors.getWeekStart],
    (keys, { dateTag }, weekStart): ShoppingListKeys | undefined => {
      if (validShoppingList(keys)) return keys;
      if (!dateTag) return undefined;
      const weekEnd = getEndOfWeekWithStartsOn(dateTag, weekStart);
      const first = 7 - differenceInCalendarDays(weekEnd, parseTarvoDate(dateTag));
      return {
        days: Array.from({ length: 8 - first }, (_, index) => first + index),
        bought_from: dateTag,
        bought_to: toTarvoDate(weekEnd),
      };
    },
  ),
};

/** Unlike a difference, it can tell two infinite numbers to be equal. */
const compare = (a: number, b: number) => (a === b ? 0 : a < b ? -1 : 1);
