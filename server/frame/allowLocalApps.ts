import type { HttpBindings } from '@hono/node-server';
import { getConnInfo } from '@hono/node-server/conninfo';
import { cors } from 'hono/cors';
import { createMiddleware } from 'hono/factory';
import { Refusal } from './Refusal';

/** Pages served from this machine may call the backend, whatever their port; other sites' pages may not. */
export function allowLocalApps() {
  return cors({
    origin: (origin, c) => (isLocalOrigin(origin, c.req.header('host')) ? origin : null),
    allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
    maxAge: 600,
  });
}

/**
 * Protects the tools under "/dev": only this machine may use them. A page of another site may not, even if the
 * developer has it open in a browser here.
 */
export function allowThisMachineOnly() {
  return createMiddleware<{ Bindings: HttpBindings }>(async (c, next) => {
    const caller = getConnInfo(c).remote.address?.replace('::ffff:', '') ?? '';
    const origin = c.req.header('origin');
    const isFromHere = caller === '::1' || isLoopbackName(caller);
    const isLocalPage =
      isLoopbackName(hostnameOf(c.req.header('host'))) && (!origin || isLocalOrigin(origin));
    if (!isFromHere || !isLocalPage) throw new Refusal(403, 'Only this machine may ask for that');
    await next();
  });
}

/**
 * Whether a page comes from this machine. A phone's browser reaches both the app and the backend at the machine's
 * address in the home network. So a page from the host that is being asked is a local one, too.
 */
function isLocalOrigin(origin: string, host?: string) {
  const name = URL.canParse(origin) ? new URL(origin).hostname : '';
  return isLoopbackName(name) || (name !== '' && name === hostnameOf(host));
}

function isLoopbackName(name: string) {
  return name === 'localhost' || name === '[::1]' || /^127(\.\d{1,3}){3}$/.test(name);
}

function hostnameOf(host = '') {
  const address = `http://${host}`;
  return URL.canParse(address) ? new URL(address).hostname : '';
}
