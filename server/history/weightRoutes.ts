import { addDays } from 'date-fns';
import { z } from 'zod';
import type { Topic } from '../frame/context';
import { localDay } from '../frame/localDay';
import { Refusal } from '../frame/Refusal';
import { bodyFigures } from '../onboarding/answers';
import { readSignedIn, signedInClient } from '../session/signedInClient';
import { findGoals } from './findGoals';
import { weightsOf } from './weights';

/** The weight log and what it says about the goals. */
export const weightRoutes: Topic = (app, context) => {
  const weights = weightsOf(context);

  app.get('/api/client/weights', (c) => c.json(weights.newestFirst(signedInClient(c, context).code)));

  app.post('/api/client/weights', async (c) => {
    const form = z.object({ weight: bodyFigures.weight, date: z.iso.date() });
    const { client, body: row } = await readSignedIn(c, context, form);
    // Where the phone is, it may already be tomorrow.
    if (row.date > localDay(addDays(context.now(), 1))) throw new Refusal(400, 'This day is still to come');
    weights.log(client.code, row);
    return c.json({ success: true });
  });

  app.get('/api/v2/client/goals/progression', (c) =>
    c.json({ success: true, data: findGoals(context, signedInClient(c, context)) }),
  );
};
