import { z } from 'zod';
import { ERROR_USER_NEEDS_QUIZ, ERROR_USER_NOT_FOUND } from '@/constants/user';
import type { Topic } from '../frame/context';
import { Refusal } from '../frame/Refusal';
import { readBody } from '../frame/readInput';
import { clientsOf, emailForm, newClient, normalizeEmail, toClientRecord } from './clients';
import { sessionsOf } from './sessions';
import { signedInClient } from './signedInClient';
import { createSignInCodes } from './signInCodes';

const wrongCodeError = 'AUTH_FAILED_INVALID_OTP';

/** Signing in with an address and a one-time code, and staying signed in. */
export const sessionRoutes: Topic = (app, context) => {
  const clients = clientsOf(context);
  const sessions = sessionsOf(context);
  const codes = createSignInCodes(context);
  /** This backend sends no mail. The last code of each address is in the log, and at `/dev/codes/<address>`. */
  const mailedCodes = new Map<string, string>();

  app.post('/api/auth/init', async (c) => {
    // An address that no account can have is refused here, and not after the whole questionnaire.
    const { email } = await readBody(c, z.object({ email: emailForm }));
    const client = clients.byEmail(email);
    if (!client?.email) throw new Refusal(404, ERROR_USER_NOT_FOUND);
    const code = codes.create(client.code);
    mailedCodes.set(client.email, code);
    context.log(`The sign-in code for ${client.email} is ${code}`);
    return c.json({ success: true });
  });

  app.post('/api/auth', async (c) => {
    const { email, otp } = await readBody(c, z.object({ email: z.string(), otp: z.string() }));
    const client = clients.byEmail(email);
    if (!client || !codes.use(client.code, otp)) throw new Refusal(400, wrongCodeError);
    clients.update(client.code, { has_signed_in: true });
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

  app.get('/dev/codes/:email', (c) => {
    const code = mailedCodes.get(normalizeEmail(c.req.param('email')));
    if (!code) throw new Refusal(404, 'No code was sent to this address');
    return c.json({ code });
  });

  /**
   * Makes a client who has not answered the questionnaire. The app itself can't make one, but has to cope with them.
   */
  app.post('/dev/clients', async (c) => {
    const { email } = await readBody(c, z.object({ email: emailForm }));
    if (clients.byEmail(email)) throw new Refusal(409, 'This address has an account');
    const client = newClient(context.now(), { email });
    clients.add(client);
    return c.json({ code: client.code });
  });

  app.post('/dev/sessions/expire', async (c) => {
    const form = z.object({ email: z.string(), refreshTokensToo: z.boolean().default(false) });
    const { email, refreshTokensToo } = await readBody(c, form);
    const client = clients.byEmail(email);
    if (!client) throw new Refusal(404, ERROR_USER_NOT_FOUND);
    sessions.expire(client.code, { refreshTokensToo });
    return c.json({ success: true });
  });
};

function toReply({ idToken, refreshToken }: { idToken: string; refreshToken: string }) {
  return { success: true, id_token: idToken, refresh_token: refreshToken };
}
