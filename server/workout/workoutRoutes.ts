import { z } from 'zod';
import { StreakActions } from '@/constants/streaks';
import { BEActivityTypes, WorkoutStatus } from '@/constants/workout';
import type { Topic } from '../frame/context';
import { plansOf } from '../plan/plans';
import { readSignedIn, signedInClient } from '../session/signedInClient';
import { streaksOf } from '../streaks/streaks';
import { savedWorkoutsOf } from './savedWorkouts';
import { scheduleForm, scheduleOf } from './schedule';
import { changeForm, pointsForm, workoutForm } from './workoutForms';

const restDaysForm = z.array(
  z.object({ type: z.literal(BEActivityTypes.REST), day_id: z.int(), status: z.enum(WorkoutStatus) }),
);

/** Saved workouts with their paths, and scheduled ones. */
export const workoutRoutes: Topic = (app, context) => {
  const workouts = savedWorkoutsOf(context);
  const schedule = scheduleOf(context);

  app.post('/api/v2/workouts', async (c) => {
    const { client, body } = await readSignedIn(c, context, workoutForm);
    const workout = workouts.save(client, body);
    const { id, status, run_ids, type, has_counted } = workout;
    // After the first run, the app celebrates the streak by itself, so this reply doesn't mention it.
    const isLonger = has_counted && type !== BEActivityTypes.FIRST_RUN;
    const streaks = streaksOf(context);
    return c.json({
      success: true,
      runs: run_ids.map((runId) => ({ id: runId })),
      workout_status: { id, status },
      streak_action: streaks.findTurn(client, workout) ?? StreakActions[isLonger ? 'INCREASED' : 'NONE'],
      achievements: streaks.findAwards(client, workout),
    });
  });

  app.patch('/api/v2/workouts/:id{[0-9]+}', async (c) => {
    const { client, body } = await readSignedIn(c, context, changeForm);
    workouts.change(client, Number(c.req.param('id')), body);
    return c.json({ success: true });
  });

  app.post('/api/v2/workouts/batch', async (c) => {
    const { client, body } = await readSignedIn(c, context, restDaysForm);
    const plans = plansOf(context);
    // First checks that all days exist, so that either all of them are changed or none.
    for (const { day_id } of body) plans.findDay(client, day_id);
    for (const { day_id, status } of body) plans.setStatus(client, day_id, status);
    return c.json({ success: true });
  });

  app.post('/api/v2/runs/:id{[0-9]+}/points', async (c) => {
    const { client, body } = await readSignedIn(c, context, pointsForm);
    workouts.setPoints(client, Number(c.req.param('id')), body);
    return c.json({ success: true });
  });

  app.get('/api/workouts/schedule', (c) => c.json(schedule.all(signedInClient(c, context))));

  app.post('/api/workouts/schedule', async (c) => {
    const { client, body } = await readSignedIn(c, context, scheduleForm);
    schedule.set(client, body);
    return c.json({ success: true });
  });
};
