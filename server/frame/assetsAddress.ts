import type { Context } from 'hono';

/** What the app downloads comes from where it asks, be it "localhost" or the machine's address in the house. */
export function assetsAddress(c: Context) {
  return `${new URL(c.req.url).origin}/assets/`;
}
