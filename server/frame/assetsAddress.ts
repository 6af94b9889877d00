import type { Context } from 'hono';

/**
 * What the app downloads comes from where it asks. It shows pictures and videos of hosts whose names have dots, so this
 * machine goes by its number.
 */
export function assetsAddress(c: Context) {
  return `${new URL(c.req.url).origin.replace('//localhost', '//127.0.0.1')}/assets/`;
}
