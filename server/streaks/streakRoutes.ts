import { addMonths, startOfMonth } from 'date-fns';
import { z } from 'zod';
import type { TarvoLanguages } from '@/constants/languages';
import { StreakActions, StreakStatus } from '@/constants/streaks';
import { ERROR_USER_NOT_FOUND } from '@/constants/user';
import { assetsAddress } from '../frame/assetsAddress';
import type { Topic } from '../frame/context';
import { Refusal } from '../frame/Refusal';
import { readBody } from '../frame/readInput';
import { clientsOf } from '../session/clients';
import { readSignedIn, signedInClient } from '../session/signedInClient';
import { streaksOf } from './streaks';

const rulesPath = 'streaks/rules.html';

const prizes: Record<TarvoLanguages, string> = {
  en: 'A running belt',
  de: 'Ein Laufgürtel',
  es: 'Un cinturón para correr',
  fr: 'Une ceinture de course',
  it: 'Una cintura da corsa',
};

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
    const form = z.object({ streak_goal: z.int().min(1).max(10_000), type: z.string().optional() });
    const { client, body } = await readSignedIn(c, context, form);
    streaks.setGoal(client, body.streak_goal);
    return c.json({ success: true });
  });

  app.get('/api/client/achievements', (c) => c.json(streaks.findAwards(signedInClient(c, context))));

  /** A draw at the end of each month, for everybody who has a streak then. */
  app.get('/api/client/gift-challenges', (c) => {
    const client = signedInClient(c, context);
    const { count: points, status } = streaks.latest(client);
    if (!points || status === StreakStatus.LOST) return c.json([]);
    const end_date = startOfMonth(addMonths(context.now(), 1)).toISOString();
    const prize = prizes[client.locale];
    return c.json([{ points, end_date, prize, rules_url: `${assetsAddress(c)}${rulesPath}` }]);
  });
  app.get(`/assets/${rulesPath}`, (c) => c.html(rulesPage));

  /** Lets developers choose what the next run does to somebody's streak, to see what the app makes of it. */
  app.post('/dev/streaks', async (c) => {
    const form = z.object({ email: z.string(), action: z.enum(StreakActions) });
    const { email, action } = await readBody(c, form);
    const client = clientsOf(context).byEmail(email);
    if (!client) throw new Refusal(404, ERROR_USER_NOT_FOUND);
    streaks.setTurn(client, action);
    return c.json({ success: true });
  });
};

const rulesPage = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Streaks game</title>
<style>body { font: 16px/1.5 sans-serif; margin: 24px; color: #0f1219 }</style>
<h1>Streaks game</h1>
<p>Each run of your streak is one ticket for the draw at the end of the month.</p>
<p>This is the local backend. Nobody draws here, and nothing can be won.</p>
</html>`;
