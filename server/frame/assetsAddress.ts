import type { Context } from 'hono';

/**
 * The address of the files that the app downloads, on the host that it has just asked. The app only shows pictures and
 * videos from hosts with a dot in their names, so "localhost" becomes "127.0.0.1".
 */
export function assetsAddress(c: Context) {
  return `${new URL(c.req.url).origin.replace('//localhost', '//127.0.0.1')}/assets/`;
}
