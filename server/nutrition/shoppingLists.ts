import type { ShoppingListData, ShoppingListKeys } from '@/records/nutrition';
import type { BackendContext } from '../frame/context';
import { countDays, startOfWeek } from '../frame/days';
import { localDay } from '../frame/localDay';
import type { Client } from '../session/clients';
import { amountsOf, type MealPlan, mealPlansOf, slots } from './mealPlans';
import {
  findIngredient,
  findRecipe,
  type IngredientKey,
  ingredients,
  type RecipeKey,
  texts,
} from './recipes';
import { measure } from './serveMeals';

/** The first and the last day to shop for. */
type Window = Pick<ShoppingListKeys, 'bought_from' | 'bought_to'>;

/** How far a person has got with a list. */
interface Progress {
  bought: string[];
  is_finished: boolean;
}

type Group = keyof (typeof texts)['en']['groups'];

export function shoppingListsOf(context: Pick<BackendContext, 'store' | 'now'>) {
  const table = context.store.table<Progress>('shoppingLists');
  /** Two lists that end on the same day are for the same week: what was bought for one is ticked off on the other. */
  const keyOf = (client: Client, { bought_to }: Window) => `${client.code}/${bought_to}`;
  const getProgress = (client: Client, window: Window) =>
    table.get(keyOf(client, window)) ?? { bought: [], is_finished: false };

  return {
    /** What the meals of these days need, all together. */
    find: (client: Client, window: Window, assets: string): ShoppingListData => {
      const { bought, is_finished } = getProgress(client, window);
      const { groups, ingredients: names } = texts[client.locale];
      const needed = addUp(client, window);
      const items = (Object.keys(ingredients) as IngredientKey[]).flatMap((key) => {
        const amount = needed.get(key);
        const { group, unit, grams = 1 } = findIngredient(key);
        if (!amount) return [];
        const quantity = unit === 'piece' ? Math.ceil(amount) : undefined;
        return {
          group,
          id: key,
          name: names[key],
          image: `${assets}images/ingredients/${key}.webp`,
          quantity,
          ...measure((quantity ?? amount) * grams, unit === 'ml' ? 'ml' : 'g', client.unit),
          is_bought: bought.includes(key),
        };
      });
      return {
        is_finished: is_finished || (items.length > 0 && items.every((item) => item.is_bought)),
        categories: (Object.keys(groups) as Group[])
          .map((name) => ({
            title: groups[name],
            ingredients: items.filter(({ group }) => group === name).map(({ group, ...item }) => item),
          }))
          .filter((category) => category.ingredients.length > 0),
      };
    },

    tick: (client: Client, window: Window, id: string, isBought: boolean) => {
      const progress = getProgress(client, window);
      const others = progress.bought.filter((one) => one !== id);
      table.set(keyOf(client, window), { ...progress, bought: isBought ? [...others, id] : others });
    },

    setFinished: (client: Client, window: Window, is_finished: boolean) =>
      table.set(keyOf(client, window), { ...getProgress(client, window), is_finished }),

    /** A new plan needs other things, so nothing is ticked off any more. */
    reopen: (client: Client) => {
      for (const [key] of table.entries(client.code)) table.delete(key);
    },

    /** What a new dish needs has to be bought, even if the list of its week was finished. */
    reopenFor: (client: Client, recipe: RecipeKey, plan: MealPlan, index: number) => {
      const needed = Object.keys(findRecipe(recipe).amounts);
      const day = Math.floor(index / slots.length);
      for (const [key, { bought, is_finished }] of table.entries(client.code)) {
        const daysLeft = countDays(startOf(client, plan), key.slice(-10)) - day;
        if (daysLeft < 0 || daysLeft > 6) continue;
        const owned = is_finished ? Object.keys(ingredients) : bought;
        table.set(key, { bought: owned.filter((id) => !needed.includes(id)), is_finished: false });
      }
    },
  };

  function startOf(client: Client, { started_at }: MealPlan) {
    return startOfWeek(localDay(new Date(started_at), client.timezone), 'monday');
  }

  function addUp(client: Client, { bought_from, bought_to }: Window) {
    const needed = new Map<IngredientKey, number>();
    const plan = mealPlansOf(context).find(client);
    if (!plan) return needed;
    const start = startOf(client, plan);
    const first = Math.max(0, countDays(start, bought_from));
    const meals = plan.meals.slice(first * slots.length, (countDays(start, bought_to) + 1) * slots.length);
    for (const { recipe } of meals) {
      for (const { key, amount } of amountsOf(recipe, plan.portion)) {
        needed.set(key, (needed.get(key) ?? 0) + amount);
      }
    }
    return needed;
  }
}
