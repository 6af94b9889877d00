import { z } from 'zod';
import { ERROR_USER_NEEDS_QUIZ, ERROR_USER_NOT_FOUND } from '@/constants/user';
import type { Topic } from '../frame/context';
import { Refusal } from '../frame/Refusal';
import { readBody } from '../frame/readInput';
import { clientsOf, toClientRecord } from './clients';
import { sessionsOf } from './sessions';
import { signedInClient } from './signedInClient';
import { createSignInCodes } from './signInCodes';

const WRONG_CODE = 'AUTH_FAILED_INVALID_OTP';

/** Signing in with an address and a one-time code, and staying signed in. */
export const sessionRoutes: Topic = (app, context) => {
  const clients = clientsOf(context);
  const sessions = sessionsOf(context);
  const codes = createSignInCodes(context);

  app.post('/api/auth/init', async (c) => {
    const { email } = await readBody(c, z.object({ email: z.string() }));
    const client = clients.byEmail(email);
    if (!client?.email) throw new Refusal(404, ERROR_USER_NOT_FOUND);
    const code = codes.create(client.code);
    context.mailedCodes.set(client.email, code);
    context.log(`The sign-in code for ${client.email} is ${code}`);
    return c.json({ success: true });
  });

  app.post('/api/auth', async (c) => {
    const { email, otp } = await readBody(c, z.object({ email: z.string(), otp: z.string() }));
    const client = clients.byEmail(email);
    if (!client || !codes.use(client.code, otp)) throw new Refusal(400, WRONG_CODE);
    clients.set(client.code, { ...client, has_signed_in: true });
    return c.json(toReply(sessions.start(client.code, 'backend')));
  });

  app.post('/api/auth/refresh', async (c) => {
    const { refresh_token } = await readBody(c, z.object({ refresh_token: z.string() }));
    return c.json(toReply(sessions.refresh(refresh_token, 'backend')));
  });

  app.get('/api/v2/me', (c) => {
    const client = signedInClient(c, context);
    if (!client.profile) throw new Refusal(409, ERROR_USER_NEEDS_QUIZ);
    return c.json(toClientRecord(client));
  });
};

function toReply({ idToken, refreshToken }: { idToken: string; refreshToken: string }) {
  return { success: true, id_token: idToken, refresh_token: refreshToken };
}
