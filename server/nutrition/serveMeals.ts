import { UnitSystems } from '@/constants/units';
import type { ServedMeal } from '@/records/nutrition';
import type { Client } from '../session/clients';
import { amountsOf, type MealPlan, mealIdOf, slots } from './mealPlans';
import { findIngredient, findRecipe, recipes, texts } from './recipes';

/** The meals of a plan in the person's language and units. Their figures follow from the ingredients. */
export function serveMeals(client: Client, plan: MealPlan, assets: string): ServedMeal[] {
  const { recipes: wordings, ingredients: names, pieces } = texts[client.locale];
  return plan.meals.map(({ recipe, status }, index) => {
    const [title = '', ...lines] = wordings[recipe];
    const { time, isInOunces = false } = findRecipe(recipe);
    const amounts = amountsOf(recipe, plan.portion);
    const day = Math.floor(index / slots.length);
    const sum = (nutrient: 0 | 1 | 2 | 3) =>
      Math.round(
        amounts.reduce((total, { key, amount }) => {
          const { nutrients, grams = 1 } = findIngredient(key);
          return total + (nutrients[nutrient] * amount * grams) / 100;
        }, 0),
      );
    return {
      id: mealIdOf(plan, index),
      outsourceId: Object.keys(recipes).indexOf(recipe) + 1,
      week: Math.floor(day / 7) + 1,
      day: (day % 7) + 1,
      type: slots[index % slots.length] ?? slots[0],
      title,
      time,
      calories: sum(0),
      fat: sum(1),
      carbs: sum(2),
      protein: sum(3),
      photo: `${assets}images/meals/${recipe}.webp`,
      ingredients: amounts.map(({ key, amount }) => {
        const { unit } = findIngredient(key);
        if (unit === 'piece') return { title: names[key], measurement: `${writeHalves(amount)} ${pieces}` };
        const system = isInOunces && unit === 'g' ? UnitSystems.IMPERIAL : client.unit;
        return { title: names[key], measurement: Object.values(measure(amount, unit, system)).join(' ') };
      }),
      instructions: lines
        .map((line, place) => (line.startsWith('*') ? line : `${place + 1}. ${line}`))
        .join('\n'),
      status,
    };
  });
}

/** "½" and "1½", as cookbooks have it. */
const writeHalves = (amount: number) => (amount % 1 === 0 ? String(amount) : `${Math.floor(amount) || ''}½`);

/** Ounces with one decimal as long as that makes a difference in a kitchen. */
export function measure(amount: number, unit: 'g' | 'ml', system: UnitSystems) {
  if (system === UnitSystems.METRIC) return { amount, units: unit };
  const ounces = amount / (unit === 'g' ? 28.35 : 29.57);
  return {
    amount: ounces < 9.95 ? Math.round(ounces * 10) / 10 : Math.round(ounces),
    units: unit === 'g' ? 'oz' : 'fl oz',
  };
}
