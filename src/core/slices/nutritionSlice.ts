import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { now } from '@zuroruride/ru-duzav/time';
import { differenceInCalendarDays } from 'date-fns';
import { MEALS_PER_DAY, NutritionStatus } from '@/constants/nutrition';
import { createSelector } from '@/core/createSelector';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import type { MealItem, ShoppingListData, ShoppingListKeys, ShoppingListTick } from '@/records/nutrition';
import type { CurrentDay } from '@/records/plan';
import type { QuizAnswer, QuizAnswers } from '@/records/quiz';
import { getEndOfWeekWithStartsOn, parseTarvoDate, toTarvoDate } from '@/utils/dates';
import { holdsStill } from '@/utils/holdsStill';
import { isSameAddress } from '@/utils/isSameAddress';
import { validShoppingList } from '@/utils/validShoppingList';
import { nutritionStorage } from './nutritionStorage';
import { userSelectors } from './userSlice';

/** `usual`: there are meals, or they are still to be fetched. */
type PlanStage = 'usual' | 'preparing' | 'failed' | 'expired';

/** The plan in whose place another was asked for on this phone. */
interface WithdrawnPlan {
  /** Its first, if it must not come back: it is over, or holds what somebody can't eat. */
  meal?: MealId;
  /** When the other one was asked for. */
  at: string;
  /** The server doesn't know of the allergy yet: whatever plan it sends was made without it. */
  isUnheard: boolean;
}

interface FoodAnswers {
  answers: QuizAnswers;
  namesAllergy: boolean;
  /** When they were given. */
  at: string;
}

export interface NutritionState {
  /** The whole plan, five meals a day in the order of the days. */
  meals?: MealItem[];
  /** "yyyy-MM-dd": the Monday from which the plan's days are counted. */
  fetchDate?: string;
  currentDay: CurrentDay;
  stage: PlanStage;
  withdrawn?: WithdrawnPlan;
  /** When the server has last told the plan. Absent: it may have another one by now, made on another phone. */
  toldAt?: string;
  /**
   * As last named here. The next questionnaire about food begins with them, if it is the same person's: somebody may
   * have answered who never signed in.
   */
  allergies?: { answer: QuizAnswer; email?: string | null };
  /** Their new status is on its way to the server. */
  mealsUnderWay: string[];
  shoppingListKeys?: ShoppingListKeys;
  /** As last read, with what was ticked since: a shop may have no reception. */
  shoppingList?: ShoppingListData;
}

const initialState: NutritionState = {
  currentDay: { day: 0, week: 0 },
  stage: 'usual',
  mealsUnderWay: [],
};

type MealId = MealItem['id'];

/** A link and the address of a browser hold an id as text, whatever the server says. */
const isSame = (a: MealId | undefined, b: MealId | undefined) =>
  a !== undefined && b !== undefined && String(a) === String(b);

/** What is cooked. The statuses don't count. */
const listDishes = (meals: readonly MealItem[] = []) => meals.map(({ outsourceId }) => outsourceId).join();

const isSamePlan = (one: readonly MealItem[] = [], other: readonly MealItem[]) => {
  const ids = new Set(one.map(({ id }) => String(id)));
  return other.some(({ id }) => ids.has(String(id)));
};

function setStage(state: NutritionState, stage: PlanStage, isReached: boolean) {
  if (isReached) state.stage = stage;
  else if (state.stage === stage) state.stage = 'usual';
}

/** Meals that are no longer to be eaten are not kept: nothing can show them then, be it after a restart. */
function dropMeals(state: NutritionState) {
  state.meals = undefined;
  state.shoppingList = undefined;
}

/** Another phone has asked for the next plan, and may know of allergies that were never named here. */
function forgetAllergies(state: NutritionState) {
  if (state.meals) state.allergies = undefined;
}

const replaceWith =
  (stage: PlanStage) =>
  (state: NutritionState, { payload: isReached }: PayloadAction<boolean>) => {
    setStage(state, stage, isReached);
    if (!isReached) return;
    forgetAllergies(state);
    dropMeals(state);
  };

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
      prepare: (meals: MealItem[], fetchDate: string) => ({
        payload: { meals, fetchDate, toldAt: now().toISOString() },
      }),
      reducer(state, { payload }: PayloadAction<{ meals: MealItem[]; fetchDate: string; toldAt: string }>) {
        if (!isSamePlan(state.meals, payload.meals)) {
          forgetAllergies(state);
          // Only now: the moment at which a plan was made can belong to another week where the phone is later.
          state.fetchDate = payload.fetchDate;
        }
        const times = new Map(state.meals?.map(({ id, alterTimestamp }) => [String(id), alterTimestamp]));
        if (listDishes(state.meals) !== listDishes(payload.meals)) state.shoppingList = undefined;
        state.meals = payload.meals.map((meal) => ({ alterTimestamp: times.get(String(meal.id)), ...meal }));
        state.toldAt = payload.toldAt;
        state.withdrawn = undefined;
        // One that is over stays so until today's place in the new one is known.
        if (state.stage !== 'expired') state.stage = 'usual';
      },
    },
    setCurrentDay(state, { payload }: PayloadAction<CurrentDay>) {
      state.currentDay = payload;
    },
    setPreparingMeals: replaceWith('preparing'),
    setIsFailed: replaceWith('failed'),
    rememberAllergies(state, { payload }: PayloadAction<NutritionState['allergies']>) {
      state.allergies = payload;
    },
    /** To the questions about food. The workflow that takes them tells the server, as soon as there is internet. */
    sendAnswers: {
      prepare: (answers: QuizAnswers, namesAllergy: boolean) => ({
        payload: { answers, namesAllergy, at: now().toISOString() },
      }),
      reducer(state, { payload }: PayloadAction<FoodAnswers>) {
        const { namesAllergy, at } = payload;
        const isEdible = state.meals && state.stage !== 'expired' && !namesAllergy;
        if (isEdible) return;
        const meal = state.meals?.[0]?.id ?? state.withdrawn?.meal;
        state.withdrawn = { meal, at, isUnheard: namesAllergy };
        state.stage = 'preparing';
        dropMeals(state);
      },
    },
    /** The server has the answers, and makes a plan from them. */
    expectNewPlan: {
      prepare: () => ({ payload: now().toISOString() }),
      reducer(state, { payload: at }: PayloadAction<string>) {
        state.withdrawn = { meal: state.withdrawn?.meal, at, isUnheard: false };
        state.stage = 'preparing';
        dropMeals(state);
      },
    },
    /** The server may have other meals by now. Until it has told, each refresh asks. */
    setOutdated(state) {
      state.toldAt = undefined;
    },
    setExpired(state, { payload }: PayloadAction<boolean>) {
      setStage(state, 'expired', payload);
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
    fetchShoppingList: unchanged,
    /** The person has bought what they need. */
    closeShoppingList: unchanged,
    /** Other meals are on their way, and with them other things to buy. */
    finishShoppingList: unchanged,
    clearNutritionState: () => initialState,
  },
});

export const nutritionConfig: PersistConfig<NutritionState> = {
  key: 'nutrition',
  blacklist: ['mealsUnderWay', 'toldAt'],
  ...nutritionStorage,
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
  getIsFailed: ({ nutrition }: WithNutrition) => nutrition.stage === 'failed',
  getIsPreparingMeals: ({ nutrition }: WithNutrition) => nutrition.stage === 'preparing',
  getIsExpired: ({ nutrition }: WithNutrition) => nutrition.stage === 'expired',
  getIsOutdated: ({ nutrition }: WithNutrition) => !holdsStill(nutrition.toldAt),
  getAllergies: ({ nutrition, user }: WithNutrition & Parameters<typeof userSelectors.getUserData>[0]) =>
    isSameAddress(nutrition.allergies?.email, user.userInfo.email) ? nutrition.allergies?.answer : undefined,
  getWithdrawnMeal: ({ nutrition }: WithNutrition) => nutrition.withdrawn?.meal,
  getWithdrawnAt: ({ nutrition }: WithNutrition) => nutrition.withdrawn?.at,
  hasUnheardAllergy: ({ nutrition }: WithNutrition) => nutrition.withdrawn?.isUnheard ?? false,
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
    state.nutrition.stage !== 'preparing' &&
    state.nutrition.stage !== 'expired' &&
    userSelectors.getWantsMeals(state),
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
