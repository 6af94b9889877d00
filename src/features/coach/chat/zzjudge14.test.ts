import { connect, createServer, type Socket } from 'node:net';
import { expect, test } from 'vitest';
import { modifyConfig } from '@/config/config';
import { startBackend } from '../../../../server/testing/startBackend';
import { startPerson } from '../../../../server/testing/startPerson';
import { openCoachLine } from './openCoachLine';

test('storm', { timeout: 90_000 }, async () => {
  const backend = await startBackend();
  const person = await startPerson(backend);
  const { body } = await person.ask<{ token: string }>('POST', '/api/chatbot/token/issue');
  const port = Number(new URL(backend.url).port);
  const open = new Set<Socket>();
  const proxy = createServer((a) => {
    const b = connect(port, 'localhost');
    open.add(a);
    for (const s of [a, b]) s.on('error', () => {});
    a.on('data', (d) => void setTimeout(() => b.writable && b.write(d), 5));
    b.on('data', (d) => void setTimeout(() => a.writable && a.write(d), 5));
    a.on('close', () => { b.destroy(); open.delete(a); });
    b.on('close', () => a.destroy());
  }).listen(0);
  await new Promise((r) => proxy.on('listening', r));
  modifyConfig({ CHAT_BOT_URL: `http://localhost:${(proxy.address() as { port: number }).port}` });
  const got: string[] = [];
  let refused = 0;
  const line = openCoachLine({ onMessage: (m) => m.type === 'content' && got.push(m.data ?? ''), onLost: () => {}, onRefused: () => { refused++; } });
  line.connect(body.token);
  await expect.poll(() => got.length, { timeout: 5000 }).toBe(1);
  const kinds = ['Which shoes?', 'What should I drink?', 'How fast?', 'Thanks'];
  const stop = setInterval(() => { for (const s of open) s.destroy(); }, 1700);
  for (let i = 0; i < 160; i++) { line.send(kinds[i % 4] ?? ''); await new Promise((r) => setTimeout(r, Math.random() * 250)); }
  clearInterval(stop);
  await expect.poll(() => got.length, { timeout: 20_000 }).toBeGreaterThanOrEqual(161);
  await new Promise((r) => setTimeout(r, 1500));
  const answers = got.slice(1).map((t) => (/^Choose/.test(t) ? 0 : /^Drink/.test(t) ? 1 : /^Run so/.test(t) ? 2 : 3));
  expect(answers).toEqual(Array.from({ length: 160 }, (_, i) => i % 4));
  expect(refused).toBe(0);
  line.close(); proxy.close(); await backend.close();
});
