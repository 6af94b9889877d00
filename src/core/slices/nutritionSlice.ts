import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { now } from '@zuroruride/ru-duzav/time';
import { differenceInCalendarDays } from 'date-fns';
import { MEALS_PER_DAY, NutritionStatus } from '@/constants/nutrition';
import { createSelector } from '@/core/createSelector';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import type { MealItem, ShoppingListData, ShoppingListKeys, ShoppingListTick } from '@/records/nutrition';
import type { CurrentDay } from '@/records/plan';
import type { QuizAnswer } from '@/records/quiz';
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
  /** The server may have other meals by now. */
  isOutdated: boolean;
  /**
   * As last named here. The next questionnaire about food begins with them, if it is the same person's: somebody may
   * have answered who never signed in.
   */
  allergies?: { answer: QuizAnswer; email?: string | null };
  /** Of the plan that an allergy was named against. Whatever plan has it was made without knowing. */
  withdrawnMeal?: MealId;
  /** When it was. */
  withdrawnAt?: string;
  /** One was named while there was no plan: until the server knows, any that it sends may be older than that. */
  hasUnheardAllergy: boolean;
  /** Their new status is on its way to the server. */
  mealsUnderWay: string[];
  shoppingListKeys?: ShoppingListKeys;
  /** As last read, with what was ticked since: a shop may have no reception. */
  shoppingList?: ShoppingListData;
}

const initialState: NutritionState = {
  currentDay: { day: 0, week: 0 },
  isPreparingMeals: false,
  isFailed: false,
  isExpired: false,
  isOutdated: false,
  hasUnheardAllergy: false,
  mealsUnderWay: [],
};

type MealId = MealItem['id'];

/** A link and the address of a browser hold an id as text, whatever the server says. */
const isSame = (a: MealId | undefined, b: MealId | undefined) =>
  a !== undefined && b !== undefined && String(a) === String(b);

/** What is cooked. The statuses don't count. */
const listDishes = (meals: readonly MealItem[] = []) => meals.map(({ outsourceId }) => outsourceId).join();

/** Meals that are no longer to be eaten are not kept: nothing can show them then, be it after a restart. */
function dropMeals(state: NutritionState) {
  state.meals = undefined;
  state.shoppingList = undefined;
}

function markIngredient(state: NutritionState, { payload }: PayloadAction<ShoppingListTick>) {
  if (state.shoppingListKeys?.bought_from !== payload.bought_from) return;
  for (const { ingredients } of state.shoppingList?.categories ?? []) {
    const ingredient = ingredients.find(({ id }) => id === payload.id);
    if (ingredient) ingredient.is_bought = payload.is_bought;
  }
}

export const NutritionSlice = createSlice({
  name: 'nutrition',
  initialState,
  reducers: {
    fetchMeals: {
      /** Nobody who has a plan is told when a silent one fails. */
      prepare: (isSilent = false) => ({ payload: isSilent }),
      reducer: unchanged,
    },
    refreshDay: { prepare: (force = false) => ({ payload: force }), reducer: unchanged },
    setMeals: {
      prepare: (meals: MealItem[], fetchDate: string) => ({ payload: { meals, fetchDate } }),
      reducer(state, { payload }: PayloadAction<{ meals: MealItem[]; fetchDate: string }>) {
        const times = new Map(state.meals?.map(({ id, alterTimestamp }) => [String(id), alterTimestamp]));
        if (listDishes(state.meals) !== listDishes(payload.meals)) state.shoppingList = undefined;
        state.meals = payload.meals.map((meal) => ({ alterTimestamp: times.get(String(meal.id)), ...meal }));
        state.fetchDate = payload.fetchDate;
        state.isOutdated = false;
        state.withdrawnMeal = undefined;
      },
    },
    setCurrentDay(state, { payload }: PayloadAction<CurrentDay>) {
      state.currentDay = payload;
    },
    setPreparingMeals(state, { payload }: PayloadAction<boolean>) {
      state.isPreparingMeals = payload;
      if (payload) dropMeals(state);
    },
    setIsFailed(state, { payload }: PayloadAction<boolean>) {
      state.isFailed = payload;
      if (payload) dropMeals(state);
      else state.hasUnheardAllergy = false;
    },
    rememberAllergies(state, { payload }: PayloadAction<NutritionState['allergies']>) {
      state.allergies = payload;
    },
    /** Until the server has made a plan without it, there is none for who has named an allergy. */
    withdrawMeals: {
      prepare: () => ({ payload: now().toISOString() }),
      reducer(state, { payload }: PayloadAction<string>) {
        state.withdrawnMeal = state.meals?.[0]?.id ?? state.withdrawnMeal;
        state.withdrawnAt = payload;
        state.hasUnheardAllergy = !state.meals;
        state.isFailed = true;
        state.isExpired = false;
        // One that is being made doesn't know of it, either, and who waits for it couldn't answer again.
        state.isPreparingMeals = false;
        dropMeals(state);
      },
    },
    setOutdated(state) {
      state.isOutdated = true;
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
        const meal = state.meals?.find(({ id }) => isSame(id, payload.meal.id));
        if (!meal) return;
        meal.status = payload.status;
        meal.alterTimestamp = meta.changedAt;
      },
    },
    setMealUnderWay: {
      prepare: (id: MealId, isUnderWay: boolean) => ({ payload: { id: String(id), isUnderWay } }),
      reducer(state, { payload }: PayloadAction<{ id: string; isUnderWay: boolean }>) {
        const others = state.mealsUnderWay.filter((id) => id !== payload.id);
        state.mealsUnderWay = payload.isUnderWay ? [...others, payload.id] : others;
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
      state.shoppingList = undefined;
    },
    setShoppingList(state, { payload }: PayloadAction<ShoppingListData>) {
      state.shoppingList = payload;
    },
    /** The workflow that takes it tells the server, as soon as there is internet. */
    tickIngredient: markIngredient,
    /** For what the server knows already, or has refused. */
    markIngredient,
    closeShoppingList(state) {
      if (state.shoppingList) state.shoppingList.is_finished = true;
    },
    finishShoppingList: unchanged,
    clearNutritionState: () => initialState,
  },
});

export const nutritionConfig: PersistConfig<NutritionState> = {
  key: 'nutrition',
  blacklist: ['mealsUnderWay'],
};

interface WithNutrition {
  nutrition: NutritionState;
}

const noMeals: MealItem[] = [];

const getMeals = ({ nutrition }: WithNutrition) => nutrition.meals;
const getCurrentDay = ({ nutrition }: WithNutrition) => nutrition.currentDay;
const getShoppingListKeys = ({ nutrition }: WithNutrition) => nutrition.shoppingListKeys;

const getMeal = (mealId: MealId | undefined) =>
  createSelector([getMeals], (meals) => meals?.find(({ id }) => isSame(id, mealId)));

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
  getIsOutdated: ({ nutrition }: WithNutrition) => nutrition.isOutdated,
  getAllergies: ({ nutrition, user }: WithNutrition & Parameters<typeof userSelectors.getUserData>[0]) =>
    nutrition.allergies?.email === user.userInfo.email ? nutrition.allergies?.answer : undefined,
  getWithdrawnMeal: ({ nutrition }: WithNutrition) => nutrition.withdrawnMeal,
  getWithdrawnAt: ({ nutrition }: WithNutrition) => nutrition.withdrawnAt,
  hasUnheardAllergy: ({ nutrition }: WithNutrition) => nutrition.hasUnheardAllergy,
  isMealUnderWay:
    (mealId: MealId) =>
    ({ nutrition }: WithNutrition) =>
      nutrition.mealsUnderWay.includes(String(mealId)),
  getDishes: createSelector([getMeals], listDishes),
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
  /** Logged or skipped, the latest at the end. Nobody knows when that was done on another phone: long ago. */
  getLastThreeMeals: createSelector([getMeals], (meals = noMeals) =>
    meals
      .filter(({ status }) => status === NutritionStatus.DONE || status === NutritionStatus.SKIP)
      .sort((a, b) => (a.alterTimestamp ?? 0) - (b.alterTimestamp ?? 0))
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
  /** With the last thing bought, the list is finished. */
  getShoppingList: createSelector(
    [({ nutrition }: WithNutrition) => nutrition.shoppingList],
    (list): ShoppingListData | undefined => {
      const ingredients = list?.categories.flatMap((category) => category.ingredients) ?? [];
      const isAllBought = ingredients.length > 0 && ingredients.every(({ is_bought }) => is_bought);
      return list && { ...list, is_finished: list.is_finished || isAllBought };
    },
  ),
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
