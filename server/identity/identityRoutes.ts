import type { Context } from 'hono';
import { z } from 'zod';
import type { BackendContext, Topic } from '../frame/context';
import { Refusal } from '../frame/Refusal';
import { readBody, readValue } from '../frame/readInput';
import { clientsOf } from '../session/clients';
import { sessionsOf } from '../session/sessions';

/**
 * Stands in for the identity service and its database, and answers in their formats. Each client has an account there,
 * whose password is the client's code, and one flag: whether the first run is done.
 */
export const identityRoutes: Topic = (app, context) => {
  const clients = clientsOf(context);
  const sessions = sessionsOf(context);
  const firstRuns = context.store.table<boolean>('firstRuns');

  app.post('/identity/v1/accounts:signInWithPassword', async (c) => {
    const { email, password } = await readBody(c, z.object({ email: z.string(), password: z.string() }));
    const client = clients.byEmail(email);
    if (client?.code !== password) return refuse(c, 'INVALID_LOGIN_CREDENTIALS');
    const session = sessions.start(client.code, 'identity');
    return c.json({
      kind: 'identitytoolkit#VerifyPasswordResponse',
      localId: client.code,
      email: client.email,
      registered: true,
      idToken: session.idToken,
      refreshToken: session.refreshToken,
      expiresIn: String(session.expiresInSeconds),
    });
  });

  app.post('/identity/v1/token', async (c) => {
    const isForm = c.req.header('content-type')?.startsWith('application/x-www-form-urlencoded');
    const form = z.object({ grant_type: z.literal('refresh_token'), refresh_token: z.string() });
    const { refresh_token } = isForm ? readValue(await c.req.parseBody(), form) : await readBody(c, form);
    try {
      const session = sessions.refresh(refresh_token, 'identity');
      return c.json({
        token_type: 'Bearer',
        access_token: session.idToken,
        id_token: session.idToken,
        refresh_token: session.refreshToken,
        expires_in: String(session.expiresInSeconds),
        user_id: session.code,
        project_id: 'local',
      });
    } catch (error) {
      if (error instanceof Refusal) return refuse(c, 'INVALID_REFRESH_TOKEN');
      throw error;
    }
  });

  app.get('/database/firstRuns/:node{.+\\.json}', (c) => {
    const code = findOwnNode(c, context);
    return code ? c.json(firstRuns.get(code) ?? null) : deny(c);
  });

  app.put('/database/firstRuns/:node{.+\\.json}', async (c) => {
    const code = findOwnNode(c, context);
    if (!code) return deny(c);
    const isCompleted = await readBody(c, z.boolean());
    firstRuns.set(code, isCompleted);
    return c.json(isCompleted);
  });
};

/** The client's code from the address. Undefined if the request comes from somebody else. */
function findOwnNode(c: Context, context: BackendContext) {
  const code = c.req.param('node')?.replace(/\.json$/, '');
  try {
    return sessionsOf(context).check(c.req.query('auth') ?? '', 'identity') === code ? code : undefined;
  } catch {
    return undefined;
  }
}

function deny(c: Context) {
  return c.json({ error: 'Permission denied' }, 401);
}

function refuse(c: Context, message: string) {
  return c.json(
    { error: { code: 400, message, errors: [{ message, domain: 'global', reason: 'invalid' }] } },
    400,
  );
}
