import type { Context } from 'hono';
import type { BackendContext } from '../frame/context';
import { Refusal } from '../frame/Refusal';
import { clientsOf } from './clients';
import { sessionsOf } from './sessions';

/** The client whose token the request carries; without a good one the request is refused with 401. */
export function signedInClient(c: Context, context: BackendContext) {
  const token = /^Bearer (.+)$/.exec(c.req.header('authorization') ?? '')?.[1] ?? '';
  const client = clientsOf(context).get(sessionsOf(context).check(token, 'backend'));
  if (!client) throw new Refusal(401, 'The account does not exist any more');
  return client;
}
