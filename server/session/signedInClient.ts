import type { Context } from 'hono';
import type { z } from 'zod';
import type { BackendContext } from '../frame/context';
import { Refusal } from '../frame/Refusal';
import { readBody } from '../frame/readInput';
import { clientsOf } from './clients';
import { sessionsOf } from './sessions';

/** The client whose token the request carries; without a good one the request is refused with 401. */
export function signedInClient(c: Context, context: BackendContext) {
  const token = /^Bearer (.+)$/.exec(c.req.header('authorization') ?? '')?.[1] ?? '';
  const client = clientsOf(context).get(sessionsOf(context).check(token, 'backend'));
  if (!client) throw new Refusal(401, 'The account does not exist any more');
  return client;
}

/** The same for a request with a body. The client is as it stands once the body has arrived. */
export async function readSignedIn<Schema extends z.ZodType>(
  c: Context,
  context: BackendContext,
  form: Schema,
) {
  signedInClient(c, context);
  const body = await readBody(c, form);
  return { client: signedInClient(c, context), body };
}
