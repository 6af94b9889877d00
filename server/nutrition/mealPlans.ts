import { MealTypes, NutritionStatus } from '@/constants/nutrition';
import type { BackendContext } from '../frame/context';
import { nextId } from '../frame/nextId';
import { Refusal } from '../frame/Refusal';
import { nutritionAnswersForm } from '../onboarding/answers';
import { calculateIntake, mayEatLess } from '../onboarding/predictWeight';
import type { Client } from '../session/clients';
import { findIngredient, findRecipe, type IngredientKey, type RecipeKey, recipes } from './recipes';

export interface MealPlan {
  id: number;
  /** ISO text; the plan begins on the Monday of this week. */
  started_at: string;
  /** ISO text. Until then, the app is told that the plan is being prepared. */
  ready_at?: string;
  /** What the person needs, where 1 is what the recipes give. */
  portion: number;
  /** Five a day. */
  meals: { recipe: RecipeKey; status: NutritionStatus }[];
}

const planDays = 28;
/** Kilocalories of a day made of the recipes as they stand. */
const usualIntake = 1950;

/** In the order of the day. */
export const slots = [
  MealTypes.BREAKFAST,
  MealTypes.MORNING_SNACK,
  MealTypes.LUNCH,
  MealTypes.EVENING_SNACK,
  MealTypes.DINNER,
] as const;

const snackSlots = [slots.indexOf(MealTypes.MORNING_SNACK), slots.indexOf(MealTypes.EVENING_SNACK)];

/** What a diet leaves out. No recipe has anything that the other diets would leave out. */
const diets: Record<string, string[]> = {
  low_fat_diet: ['fatty'],
  gerd: ['fatty', 'tomatoes', 'bell_peppers'],
  pescetarian: ['poultry'],
  vegetarian_diet: ['poultry', 'seafood'],
  vegan_diet: ['poultry', 'seafood', 'dairy', 'eggs'],
  gluten_free_diet: ['gluten'],
};

export function mealPlansOf(context: Pick<BackendContext, 'store' | 'now'>) {
  const plans = context.store.table<MealPlan>('mealPlans');

  /** Undefined if the person wants no meals. */
  function find(client: Client) {
    if (!client.profile?.wants_meal) return undefined;
    const plan = plans.get(client.code) ?? create(client);
    // The person may have lost weight since the plan was made, or corrected their age.
    return mayEatLess(client.profile)
      ? plan
      : { ...plan, portion: Math.max(plan.portion, findPortion(client)) };
  }

  /** Makes a plan for four weeks from the answers of the food questionnaire. It is ready after `wait` milliseconds. */
  function create(client: Client, wait = 0): MealPlan {
    const answers = nutritionAnswersForm.parse(client.answers ?? {});
    const avoided = new Set([...Object.values(answers).flat(), ...(diets[answers.diet ?? ''] ?? [])]);
    const choices = slots.map((type) =>
      (Object.keys(recipes) as RecipeKey[]).filter(
        (key) => findRecipe(key).types.includes(type) && !tagsOf(key).some((tag) => avoided.has(tag)),
      ),
    );
    const plan = {
      id: nextId(context),
      started_at: context.now().toISOString(),
      ready_at: new Date(context.now().getTime() + wait).toISOString(),
      portion: findPortion(client),
      meals: Array.from({ length: planDays }, (_, day) =>
        choices.flatMap((choice, slot) => {
          const recipe = choice[findTurn(day, slot, choice.length) % choice.length];
          return recipe ? [{ recipe, status: NutritionStatus.PENDING }] : [];
        }),
      ).flat(),
    };
    plans.set(client.code, plan);
    return plan;
  }

  function findMeal(client: Client, id: number) {
    const plan = find(client);
    const index = id % 1000;
    const meal = plan?.id === Math.floor(id / 1000) ? plan.meals[index] : undefined;
    if (!plan || !meal) throw new Refusal(404, 'There is no such meal in the plan');
    return { plan, index, meal };
  }

  return {
    find,
    create,
    findMeal,
    change: (client: Client, id: number, changes: Partial<MealPlan['meals'][number]>) => {
      const { plan, index, meal } = findMeal(client, id);
      const changed = { ...plan, meals: plan.meals.with(index, { ...meal, ...changes }) };
      plans.set(client.code, changed);
      return { plan: changed, index };
    },
  };
}

/**
 * Both snacks of a day come from the same recipes, and take turns. If the number of recipes is even, each round begins
 * one recipe later. Otherwise, each half of them would always come at the same time of the day.
 */
function findTurn(day: number, slot: number, recipeCount: number) {
  const snack = snackSlots.indexOf(slot);
  if (snack < 0) return day + slot;
  const turn = day * snackSlots.length + snack;
  return recipeCount % 2 === 0 ? turn + Math.floor(turn / recipeCount) : turn;
}

export const mealIdOf = (plan: MealPlan, index: number) => plan.id * 1000 + index;

/** What a portion takes of each ingredient: grams and millilitres in fives, pieces in halves. */
export function amountsOf(recipe: RecipeKey, portion: number) {
  return (Object.entries(findRecipe(recipe).amounts) as [IngredientKey, number][]).map(([key, amount]) => {
    const step = findIngredient(key).unit === 'piece' ? 0.5 : 5;
    return { key, amount: Math.max(step, Math.round((amount * portion) / step) * step) };
  });
}

function tagsOf(recipe: RecipeKey) {
  return amountsOf(recipe, 1).flatMap(({ key }) => findIngredient(key).tags);
}

function findPortion({ profile }: Client) {
  if (!profile) return 1;
  const deficit = profile.target_weight < profile.weight && mayEatLess(profile) ? 500 : 0;
  return calculateIntake(profile, deficit) / usualIntake;
}
