import type { Context } from 'hono';
import { z } from 'zod';
import { configData } from '@/config/configData';
import { LevelChangeTrigger } from '@/constants/plan';
import { MedalType, TrophyTypes } from '@/constants/streaks';
import { TrainingPlanGroup } from '@/constants/user';
import { PostAssessmentRunActions, WorkoutStatus, WorkoutsPlanStatus } from '@/constants/workout';
import { assetsAddress } from '../frame/assetsAddress';
import type { Topic } from '../frame/context';
import { nextId } from '../frame/nextId';
import { Refusal } from '../frame/Refusal';
import { type Client, clientsOf } from '../session/clients';
import { readSignedIn, signedInClient } from '../session/signedInClient';
import { streaksOf } from '../streaks/streaks';
import { carryLevel } from './levels';
import { type Plan, plansOf } from './plans';
import { servePlan } from './servePlan';

/** Weekdays from 1, Monday. */
const weekdaysForm = z
  .array(z.int().min(1).max(7))
  .max(7)
  .transform((days) => [...new Set(days)].sort());

const scoreForm = z.object({
  /** The level at which the assessment was run. */
  score: z.int().min(0),
  effort: z.int().min(1).max(10),
  weight_in_kg: z.number().optional(),
  note: z.string().nullish(),
});

/** The training plan: two weeks of it and the two that follow, its level and its days. */
export const planRoutes: Topic = (app, context) => {
  const clients = clientsOf(context);
  const plans = plansOf(context);
  const streaks = streaksOf(context);
  const serve = (c: Context, client: Client, plan: Plan) => servePlan(plan, client, assetsAddress(c));

  app.get('/api/plan', (c) => {
    const client = signedInClient(c, context);
    return c.json({ status: WorkoutsPlanStatus.GENERATED, data: serve(c, client, plans.current(client)) });
  });

  app.get('/api/plan/status', (c) => {
    const client = signedInClient(c, context);
    const { id, starts_at_local_time } = serve(c, client, plans.current(client));
    return c.json({ success: true, data: { id, starts_at_local_time } });
  });

  app.get('/api/future-plan', (c) => {
    const client = signedInClient(c, context);
    return c.json({ success: true, data: serve(c, client, plans.next(client)) });
  });

  app.patch('/api/plan/reset', async (c) => {
    const form = z.object({ score: z.int().min(0), trigger: z.enum(LevelChangeTrigger) });
    const { client, body } = await readSignedIn(c, context, form);
    if (body.score > highestLevelOf(client)) throw new Refusal(400, 'score: this plan has no such level');
    clients.update(client.code, { level_chosen_at: context.now().toISOString() });
    const changed = clients.updateProfile(client.code, { running_level: body.score });
    plans.start(changed);
    if (body.trigger === LevelChangeTrigger.FIRST_RUN) standInForFirstRun(changed);
    return c.json({ success: true, plan: serve(c, client, plans.current(changed)) });
  });

  /** The assessment in front of the camera isn't saved as a run, but it counts as the first one. */
  function standInForFirstRun(client: Client) {
    if (streaks.hasFirstRun(client)) return;
    const run = { id: nextId(context), completion_date: context.now().toISOString() };
    const key = TrophyTypes.FIRST_RUN;
    plans.setStatus(client, plans.findToday(client), WorkoutStatus.FIRST_RUN);
    streaks.addRun(client, run);
    streaks.award(client, key, run, { key, achievement_type: MedalType.STREAK });
  }

  app.post('/api/plan/reschedule', async (c) => {
    const form = z.object({
      client_training_plan_id: z.int(),
      week_number: z.int().min(1).max(2),
      days: weekdaysForm,
    });
    const { client, body } = await readSignedIn(c, context, form);
    const plan = plans.reschedule(client, body.client_training_plan_id, body.week_number - 1, body.days);
    return c.json({ success: true, plan: serve(c, client, plan) });
  });

  app.patch('/api/workout-days', async (c) => {
    const form = z.object({ workout_days: weekdaysForm.refine((days) => days.length > 0, 'No day is left') });
    const { client, body } = await readSignedIn(c, context, form);
    const { workout_days } = body;
    clients.updateProfile(client.code, { workout_days, workouts_per_week: workout_days.length });
    const plan = plans.changeTrainingDays(client, workout_days);
    return c.json({ success: true, plan: serve(c, client, plan) });
  });

  app.post('/api/v2/client/training-groups', async (c) => {
    const form = z.object({ training_group: z.enum(TrainingPlanGroup).exclude(['FORTY_TWO_K']) });
    const { client, body } = await readSignedIn(c, context, form);
    // What a break has left of the level goes along.
    plans.endBreak(client, context.now().toISOString());
    const { running_level = 0, training_group = body.training_group } =
      clients.get(client.code)?.profile ?? {};
    const level = carryLevel(running_level, training_group, body.training_group);
    const { max } = configData.training_plan_levels_per_group[body.training_group];
    clients.updateProfile(client.code, { ...body, running_level: Math.min(level, max) });
    return c.json({ success: true });
  });

  /** What an assessment was like decides the level of the next plan. */
  app.patch('/api/score', async (c) => {
    const { client, body } = await readSignedIn(c, context, scoreForm);
    const { LEVELLED_UP, LEVELLED_DOWN, NONE } = PostAssessmentRunActions;
    const change = body.effort < 8 ? 1 : body.effort < 10 ? 0 : -1;
    const new_score = Math.min(highestLevelOf(client), Math.max(0, body.score + change));
    const level_status_change =
      new_score > body.score ? LEVELLED_UP : new_score < body.score ? LEVELLED_DOWN : NONE;
    plans.followAssessment(clients.updateProfile(client.code, { running_level: new_score }));
    return c.json({ success: true, level_status_change, new_score });
  });
};

function highestLevelOf({ profile }: Client) {
  return configData.training_plan_levels_per_group[profile?.training_group ?? TrainingPlanGroup.DEFAULT].max;
}
