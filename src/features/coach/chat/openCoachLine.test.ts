import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Server, type Socket } from 'socket.io';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { modifyConfig } from '@/config/config';
import type { ChatMessage } from '@/records/knowledge';
import { type CoachLine, openCoachLine } from './openCoachLine';

/** A coach that says what the test tells it to. */
let coach: Server;
let line: CoachLine;
let received: ChatMessage[];
const [onOpen, onLost, onRefused] = [vi.fn(), vi.fn(), vi.fn()];

beforeEach(async () => {
  const server = createServer().listen(0);
  await once(server, 'listening');
  coach = new Server(server);
  modifyConfig({ CHAT_BOT_URL: `http://localhost:${(server.address() as AddressInfo).port}` });
  received = [];
  vi.clearAllMocks();
  line = openCoachLine({ onMessage: (message) => received.push(message), onOpen, onLost, onRefused });
});
afterEach(async () => {
  line.close();
  await coach.close();
});

const nextSocket = () => new Promise<Socket>((resolve) => void coach.once('connection', resolve));
const hear = (socket: Socket) => {
  const heard: unknown[] = [];
  socket.on('my_message', ({ data }, confirm) => heard.push(data) && confirm?.());
  return heard;
};

test('the coach is asked to begin until the first text has come, whatever becomes of the connection', async () => {
  const begins: unknown[] = [];
  for (const isGreeting of [false, true, false]) {
    const connecting = nextSocket();
    if (begins.length === 0) line.connect('token');
    const socket = await connecting;
    begins.push(socket.handshake.auth);
    if (isGreeting) await socket.emitWithAck('response', { type: 'content', data: 'Hello' });
    socket.conn.close();
  }
  expect(begins).toEqual([true, true, false].map((initiate) => ({ token: 'token', initiate })));
});

test('what is no message is confirmed and dropped', async () => {
  const connecting = nextSocket();
  line.connect('token');
  const socket = await connecting;
  const rubbish = [
    null,
    7,
    'content',
    {},
    { type: 'content' },
    { type: 'content', data: {} },
    { type: 'sync' },
  ];
  for (const message of rubbish) await socket.emitWithAck('response', message);
  await socket.emitWithAck('response', { type: 'content', data: 'Hello' });
  expect(received).toEqual([{ type: 'content', data: 'Hello' }]);
});

test.each([
  ['confirms nothing gets each text once', false, ['1'], ['2']],
  ['confirms what it gets is told the rest again', true, ['1'], ['1', '2']],
])('a coach who %s', async (_, confirms, before, after) => {
  const connecting = nextSocket();
  line.connect('token');
  const socket = await connecting;
  await socket.emitWithAck('response', { type: 'content', data: 'Hello', id: 'a', confirms });
  const heard: unknown[] = [];
  // The connection breaks with the confirmation.
  socket.on('my_message', ({ data }) => heard.push(data));
  line.send('1');
  await vi.waitFor(() => expect(heard).toEqual(before));
  const reconnecting = nextSocket();
  socket.conn.close();
  const heardNext = hear(await reconnecting);
  line.send('2');
  await vi.waitFor(() => expect(heardNext).toEqual(after));
});

test('a refusal and an end by the server ask for another token, which takes what was written along', async () => {
  coach.use(({ handshake }, next) => next(handshake.auth.token === 'old' ? new Error('Expired') : undefined));
  line.connect('old');
  await vi.waitFor(() => expect(onRefused).toHaveBeenCalledTimes(1));
  expect([onOpen, onLost].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  line.send('1');
  const connecting = nextSocket();
  line.connect('new');
  const socket = await connecting;
  const heard = hear(socket);
  await vi.waitFor(() => expect(heard).toEqual(['1']));
  expect(onOpen).toHaveBeenCalledTimes(1);
  socket.disconnect();
  await vi.waitFor(() => expect(onRefused).toHaveBeenCalledTimes(2));
});
