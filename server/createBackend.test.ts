import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { request } from 'node:http';
import { json } from 'node:stream/consumers';
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest';
import { startBackend } from './testing/startBackend';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
  backend.app.get('/api/broken', () => {
    throw new Error('the plan has no weeks');
  });
});
afterAll(() => backend.close());
afterEach(() => backend.context.faults.clear());

/** Sends path and headers as they are, which `fetch` does not. */
async function ask(method: string, path: string, headers: Record<string, string>) {
  const { hostname, port } = new URL(backend.url);
  const [reply] = await once(request({ hostname, port, path, method, headers }).end(), 'response');
  return { status: reply.statusCode, body: await json(reply) };
}

it('an unexpected error is answered and logged, without the token in the address', async () => {
  const reply = await backend.call('GET', '/api/broken?auth=secret');
  expect(reply).toMatchObject({ status: 500, body: { success: false, error_message: expect.any(String) } });
  expect(backend.lines.join()).toContain('the plan has no weeks');
  expect(backend.lines.join()).not.toContain('secret');
});

it('a body of 17 MB is refused, and so is one that does not tell its length', async () => {
  const reply = await backend.call('POST', '/api/auth/init', 'x'.repeat(17 * 1024 * 1024));
  expect(reply.status).toBe(413);
  expect(await ask('POST', '/api/auth/init', { 'Transfer-Encoding': 'chunked' })).toMatchObject({
    status: 411,
  });
});

it.each([
  ['/api/leads/%E0%A4%A/summary', {}, 404],
  ['/%2e%2e/etc/passwd', {}, 400],
  ['/api/funnels', { Host: 'a b/c' }, 400],
])('the malformed address %s %o is refused with a reason', async (path, headers, status) => {
  expect(await ask('GET', path, headers)).toEqual({
    status,
    body: { success: false, error_message: expect.stringMatching(/./) },
  });
});

it.each([
  ['http://localhost:8081', true],
  ['http://127.0.0.1:19006', true],
  ['https://localhost.example.org', false],
  ['https://example.org', false],
  ['null', false],
])('a page of %s may call the backend: %s', async (origin, isAllowed) => {
  const response = await fetch(`${backend.url}/api/v2/me`, {
    method: 'OPTIONS',
    headers: {
      Origin: origin,
      'Access-Control-Request-Method': 'PATCH',
      'Access-Control-Request-Headers': 'authorization,x-device-info',
    },
  });
  expect(response.headers.get('access-control-allow-origin')).toBe(isAllowed ? origin : null);
  if (isAllowed) expect(response.headers.get('access-control-allow-headers')).toContain('x-device-info');
});

it('the tools for developers refuse pages of other sites, and other host names', async () => {
  const clear = async (headers = {}) => (await ask('DELETE', '/dev/faults', headers)).status;
  expect(await clear()).toBe(200);
  expect(await clear({ Origin: 'http://localhost:8081' })).toBe(200);
  expect(await clear({ Origin: 'https://example.org' })).toBe(403);
  expect(await clear({ Host: 'rebound.example.org' })).toBe(403);
});

it('developers can make requests fail, wait or get lost', async () => {
  const tell = (fault: object) => backend.call('POST', '/dev/faults', fault);
  await tell({ path: '/assets/images/*', status: 503, times: 1 });
  expect((await fetch(`${backend.url}/assets/images/articles/shoes.webp`)).status).toBe(503);
  expect((await fetch(`${backend.url}/assets/images/articles/shoes.webp`)).status).toBe(200);

  await tell({ path: '/api/funnels', method: 'get', delay: 80, times: 1 });
  const start = performance.now();
  await backend.call('GET', '/api/funnels');
  expect(performance.now() - start).toBeGreaterThan(75);

  await tell({ path: '/dev/features/lost', lost: 'reply' });
  await expect(backend.call('PUT', '/dev/features/lost', { defaultValue: 1 })).rejects.toThrow();
  await tell({ path: '/dev/features/unseen', lost: 'request' });
  await expect(backend.call('PUT', '/dev/features/unseen', { defaultValue: 1 })).rejects.toThrow();
  expect(backend.context.store.table('features').entries()).toEqual([['lost', { defaultValue: 1 }]]);

  expect(await tell({ path: 'no-slash' })).toMatchObject({ status: 400 });
});

it('closing does not wait for a request that is never answered', async () => {
  const other = await startBackend();
  other.context.faults.add({ path: '/api/funnels', delay: 1_000_000 });
  const unanswered = expect(other.call('GET', '/api/funnels')).rejects.toThrow();
  await new Promise((resolve) => setTimeout(resolve, 50));
  await other.close();
  await unanswered;
});

it('when its port is busy, the backend says so in one sentence and ends', { timeout: 90_000 }, async () => {
  const port = new URL(backend.url).port;
  const start = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    env: { ...process.env, PORT: port, BACKEND_DATA_FILE: '' },
  });
  let output = '';
  start.stderr.on('data', (text) => {
    output += text;
  });
  expect(await new Promise((resolve) => start.on('close', resolve))).toBe(1);
  expect(output).toBe(
    `Port ${port} is busy. Stop what uses it, or choose another: PORT=${Number(port) + 1}\n`,
  );
});
