import { expect, it } from 'vitest';
import { openStore } from '../frame/openStore';
import { nutritionQuestions } from '../onboarding/questions';
import { newClient } from '../session/clients';
import { mealPlansOf, slots } from './mealPlans';
import type { RecipeKey } from './recipes';

const options = new Map(
  nutritionQuestions.map(({ key, options_text }) => [key, options_text.map((option) => option.key)]),
);
const eaters = [
  ...(options.get('diet') ?? []).flatMap((diet) =>
    (options.get('allergies') ?? []).map((allergy) => ({ diet, allergies: [allergy] })),
  ),
  // Somebody who avoids everything that the questionnaire names.
  { ...Object.fromEntries(options), diet: 'vegan_diet' },
];

/** How many different dishes there are at least in 28 days. */
const fewest = { breakfast: 3, lunch: 3, dinner: 2, snack: 2 };

it('whatever somebody doesn’t eat, no dish comes twice on one day, every meal varies, and each snack comes in the morning and in the evening', () => {
  const context = { store: openStore(undefined, () => {}), now: () => new Date('2026-03-02T10:00:00Z') };
  const plans = mealPlansOf(context);
  const dull = eaters.filter((answers) => {
    const recipes = plans.create(newClient(context.now(), { answers })).meals.map(({ recipe }) => recipe);
    expect(recipes).toHaveLength(28 * slots.length);
    const count = (some: RecipeKey[]) => new Set(some).size;
    const hasSameTwice = recipes.some(
      (_, index) => index % 5 === 0 && count(recipes.slice(index, index + 5)) < 5,
    );
    const countOf = (type: string) => count(recipes.filter((_, index) => slots[index % 5]?.includes(type)));
    const hasTooFew = Object.entries(fewest).some(([type, least]) => countOf(type) < least);
    const isHalved = ['morning_snack', 'evening_snack'].some((type) => countOf(type) < countOf('snack'));
    return hasSameTwice || hasTooFew || isHalved;
  });
  expect(dull).toEqual([]);
});
