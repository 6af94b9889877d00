import { addMonths, startOfMonth } from 'date-fns';
import { z } from 'zod';
import { StreakStatus } from '@/constants/streaks';
import type { Topic } from '../frame/context';
import { readSignedIn, signedInClient } from '../session/signedInClient';
import { streaksOf } from './streaks';

/** Runs in a row, their goals, and what they earn. */
export const streakRoutes: Topic = (app, context) => {
  const streaks = streaksOf(context);

  app.get('/api/client/streaks/records', (c) => {
    const client = signedInClient(c, context);
    const { count, status } = streaks.latest(client);
    return c.json({
      success: true,
      streak_records_count: status === StreakStatus.LOST ? 0 : count,
      streak_records_goal: streaks.getGoal(client),
    });
  });

  app.get('/api/client/streaks/latest', (c) => {
    const client = signedInClient(c, context);
    const { count, ...streak } = streaks.latest(client);
    return c.json({ ...streak, current_streak: count, streak_goal: streaks.getGoal(client) });
  });

  app.on(['POST', 'PATCH'], '/api/client/streaks', async (c) => {
    const form = z.object({ streak_goal: z.int().min(0).max(10_000), type: z.string().optional() });
    const { client, body } = await readSignedIn(c, context, form);
    streaks.setGoal(client, body.streak_goal);
    return c.json({ success: true });
  });

  app.get('/api/client/achievements', (c) => c.json(streaks.findAwards(signedInClient(c, context))));

  /** A draw at the end of each month, for who keeps a streak. */
  app.get('/api/client/gift-challenges', (c) => {
    const { count: points, status } = streaks.latest(signedInClient(c, context));
    if (!points || status === StreakStatus.LOST) return c.json([]);
    const end_date = startOfMonth(addMonths(context.now(), 1)).toISOString();
    return c.json([{ points, end_date, prize: 'A running belt', rules_url: '' }]);
  });
};
