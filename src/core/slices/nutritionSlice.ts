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
import { userSelectors } from './userSlice';

/** `usual`: there are meals, or they still have to be fetched. `expired`: the plan's four weeks are over. */
type PlanStage = 'usual' | 'preparing' | 'failed' | 'expired';

/** The old plan, once the person has asked for a new one on this phone. */
interface WithdrawnPlan {
  /**
   * The id of its first meal. If the server still sends a plan with this meal, it is the old one. Absent if this phone
   * held none.
   */
  meal?: MealId;
  /** When the new plan was asked for. */
  at: string;
  namesAllergy: boolean;
  /**
   * True until the server knows of the allergy that was named. Until then, its plans may hold what the person can't
   * eat.
   */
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
  /**
   * When the server last sent the plan. Absent if it may have another one by now, for example because that was asked
   * for on another phone.
   */
  toldAt?: string;
  /**
   * What was last answered on this phone to the question about allergies. The next questionnaire about food begins with
   * it, if the e-mail address is still the same: somebody else may have answered, without ever signing in.
   */
  allergies?: { answer: QuizAnswer; email?: string | null };
  /** The ids of the meals whose new status is on its way to the server. */
  mealsUnderWay: string[];
  shoppingListKeys?: ShoppingListKeys;
  /**
   * The list as the server last sent it, with what was ticked since. It is stored, because a shop may have no
   * reception.
   */
  shoppingList?: ShoppingListData;
}

const initialState: NutritionState = {
  currentDay: { day: 0, week: 0 },
  stage: 'usual',
  mealsUnderWay: [],
};

type MealId = MealItem['id'];

/** The same id can be a number from the server, and a text from a link. */
const isSame = (a: MealId | undefined, b: MealId | undefined) =>
  a !== undefined && b !== undefined && String(a) === String(b);

/** All dishes of a plan as one text. It changes when a dish is swapped, but not when one is eaten. */
const listDishes = (meals: readonly MealItem[] = []) => meals.map(({ outsourceId }) => outsourceId).join();

const isSamePlan = (one: readonly MealItem[] = [], other: readonly MealItem[]) => {
  const ids = new Set(one.map(({ id }) => String(id)));
  return other.some(({ id }) => ids.has(String(id)));
};

function setStage(state: NutritionState, stage: PlanStage, isReached: boolean) {
  if (isReached) state.stage = stage;
  else if (state.stage === stage) state.stage = 'usual';
}

/**
 * Removes meals that must not be eaten any more, so that nothing can show them by mistake, not even after a restart.
 */
function dropMeals(state: NutritionState) {
  state.meals = undefined;
  state.shoppingList = undefined;
}

/**
 * Called when there is another plan. If this phone still holds the old one, the new one was asked for on another phone,
 * where people may have named other allergies.
 */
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
      /** If a silent fetch fails, people are only told if they have no plan to look at. */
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
          // The plan's first day is only taken over with a new plan. It is worked out from the moment at which the plan
          // was made, and after a flight that can give another week: Monday morning in Tokyo is Sunday in New York.
          state.fetchDate = payload.fetchDate;
        }
        const times = new Map(state.meals?.map(({ id, alterTimestamp }) => [String(id), alterTimestamp]));
        if (listDishes(state.meals) !== listDishes(payload.meals)) state.shoppingList = undefined;
        state.meals = payload.meals.map((meal) => ({ alterTimestamp: times.get(String(meal.id)), ...meal }));
        state.toldAt = payload.toldAt;
        state.withdrawn = undefined;
        // If the old plan was over, the stage remains "expired" until today's place in the new plan is known.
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
    /** The answers to the questions about food. A workflow sends them to the server as soon as there is internet. */
    sendAnswers: {
      prepare: (answers: QuizAnswers, namesAllergy: boolean) => ({
        payload: { answers, namesAllergy, at: now().toISOString() },
      }),
      reducer(state, { payload }: PayloadAction<FoodAnswers>) {
        const { namesAllergy, at } = payload;
        const isEdible = state.meals && state.stage !== 'expired' && !namesAllergy;
        if (isEdible) return;
        const meal = state.meals?.[0]?.id ?? state.withdrawn?.meal;
        state.withdrawn = { meal, at, namesAllergy, isUnheard: namesAllergy };
        state.stage = 'preparing';
        dropMeals(state);
      },
    },
    /**
     * The server has got the answers, and makes a plan from them. `oldMeal` is the first meal of the plan that the
     * phone held when they were sent: by now, it may already hold the new one.
     */
    expectNewPlan: {
      prepare: (oldMeal: MealId | undefined, namesAllergy: boolean) => ({
        payload: { meal: oldMeal, namesAllergy, at: now().toISOString() },
      }),
      reducer(state, { payload }: PayloadAction<Omit<WithdrawnPlan, 'isUnheard'>>) {
        const meal = payload.meal ?? state.withdrawn?.meal;
        state.withdrawn = { ...payload, meal, isUnheard: false };
        state.stage = 'preparing';
        dropMeals(state);
      },
    },
    /** The server may have other meals by now. Each refresh asks for them until an answer has come. */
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
    /** Ticks an ingredient, or takes the tick back. A workflow tells the server as soon as there is internet. */
    tickIngredient: markIngredient,
    /** The same on this phone alone, for example to take a tick back that the server has refused. */
    markIngredient,
    fetchShoppingList: unchanged,
    /** The person has bought what they need. */
    closeShoppingList: unchanged,
    /** There will be a new plan, so nobody needs this list any more. */
    finishShoppingList: unchanged,
    clearNutritionState: () => initialState,
  },
});

export const nutritionConfig: PersistConfig<NutritionState> = {
  key: 'nutrition',
  blacklist: ['mealsUnderWay', 'toldAt'],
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
  /** True unless it is certain that none was named. */
  hasNamedAllergy: ({ nutrition }: WithNutrition) => nutrition.withdrawn?.namesAllergy ?? true,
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
  /**
   * The last three meals that were logged or skipped, the latest at the end. It isn't known when that was done on
   * another phone, so such meals count as the oldest.
   */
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
  /** The list is also finished once everything on it has been bought. */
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
