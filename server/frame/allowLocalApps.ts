import { cors } from 'hono/cors';

/** Pages served from this machine may call the backend, whatever their port; other sites' pages may not. */
export function allowLocalApps() {
  return cors({
    origin: (origin, c) => (isLocalOrigin(origin, c.req.header('host')) ? origin : null),
    allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
    maxAge: 600,
  });
}

/** A phone's browser reaches app and backend under the machine's address in the house, the same for both. */
export function isLocalOrigin(origin: string, host = '') {
  const name = URL.canParse(origin) ? new URL(origin).hostname : '';
  return isLoopbackName(name) || (name !== '' && name === hostnameOf(host));
}

export function isLoopbackName(name: string) {
  return name === 'localhost' || name === '[::1]' || /^127(\.\d{1,3}){3}$/.test(name);
}

export function hostnameOf(host: string) {
  const address = `http://${host}`;
  return URL.canParse(address) ? new URL(address).hostname : '';
}
