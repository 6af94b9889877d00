import { z } from 'zod';
import { NutritionStatus, nutritionPlanStatus } from '@/constants/nutrition';
import { assetsAddress } from '../frame/assetsAddress';
import type { Topic } from '../frame/context';
import { countDays } from '../frame/days';
import { Refusal } from '../frame/Refusal';
import { readValue } from '../frame/readInput';
import { nutritionAnswersForm } from '../onboarding/answers';
import { clientsOf } from '../session/clients';
import { readSignedIn, signedInClient } from '../session/signedInClient';
import { mealPlansOf } from './mealPlans';
import { ingredients } from './recipes';
import { serveMeals } from './serveMeals';
import { shoppingListsOf } from './shoppingLists';

const windowForm = z
  .object({ bought_from: z.iso.date(), bought_to: z.iso.date() })
  .refine(({ bought_from, bought_to }) => {
    const days = countDays(bought_from, bought_to);
    return days >= 0 && days < 7;
  }, 'A list is for one to seven days');

/** Milliseconds. Real plans take minutes. */
const preparationTime = 5000;

/** The days' places in the person's week. They are only checked, because the dates say the same. */
const daysForm = z.array(z.coerce.number().pipe(z.int().min(1).max(7)));

/** Meals for four weeks, and what to buy for them. */
export const nutritionRoutes: Topic = (app, context) => {
  const clients = clientsOf(context);
  const plans = mealPlansOf(context);
  const lists = shoppingListsOf(context);

  app.get('/api/meals', (c) => {
    const client = signedInClient(c, context);
    const plan = plans.find(client);
    if (!plan) return c.json({ status: nutritionPlanStatus.NEED_QUIZ, data: [] });
    const isReady = !plan.ready_at || plan.ready_at <= context.now().toISOString();
    if (!isReady) return c.json({ status: nutritionPlanStatus.PREPARING, data: [] });
    return c.json({
      status: nutritionPlanStatus.GENERATED,
      // The time is in UTC, but the "Z" that would say so is left out.
      started_at: plan.started_at.replace('Z', ''),
      data: serveMeals(client, plan, assetsAddress(c)),
    });
  });

  app.post('/api/meals/questions', async (c) => {
    const { client, body } = await readSignedIn(c, context, nutritionAnswersForm);
    clients.updateProfile(client.code, { wants_meal: true });
    plans.create(clients.update(client.code, { answers: { ...client.answers, ...body } }), preparationTime);
    lists.reopen(client);
    return c.json({ success: true });
  });

  const statusForm = z.enum(NutritionStatus).exclude(['CHANGE', 'SIMILAR']);
  app.patch('/api/meals/:id{[0-9]+}', async (c) => {
    const { client, body } = await readSignedIn(c, context, z.object({ status: statusForm }));
    plans.change(client, Number(c.req.param('id')), body);
    return c.json({ success: true });
  });

  /** Another dish of the plan takes the meal's place. */
  app.patch('/api/meals/:id{[0-9]+}/change', async (c) => {
    const { client, body } = await readSignedIn(c, context, z.object({ new_meal_id: z.coerce.number() }));
    const id = Number(c.req.param('id'));
    const { recipe } = plans.findMeal(client, body.new_meal_id).meal;
    const { plan, index } = plans.change(client, id, { recipe, status: NutritionStatus.PENDING });
    lists.reopenFor(client, recipe, plan, index);
    return c.json(serveMeals(client, plan, assetsAddress(c))[index]);
  });

  app.get('/api/shopping-list', (c) => {
    const client = signedInClient(c, context);
    const window = readValue(c.req.query(), windowForm);
    readValue(c.req.queries('days[]') ?? [], daysForm);
    return c.json({ success: true, data: lists.find(client, window, assetsAddress(c)) });
  });

  app.post('/api/shopping-list/ingredient/:id', async (c) => {
    const form = windowForm.and(z.object({ is_bought: z.boolean() }));
    const { client, body } = await readSignedIn(c, context, form);
    const id = c.req.param('id');
    if (!Object.hasOwn(ingredients, id)) throw new Refusal(404, 'There is no such ingredient');
    lists.tick(client, body, id, body.is_bought);
    return c.json({ success: true });
  });

  app.post('/api/shopping-list/finish', async (c) => {
    const form = windowForm.and(z.object({ is_finished: z.boolean().default(true) }));
    const { client, body } = await readSignedIn(c, context, form);
    lists.setFinished(client, body, body.is_finished);
    return c.json({ success: true });
  });
};
