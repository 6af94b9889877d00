import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Server, type Socket } from 'socket.io';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { modifyConfig } from '@/config/config';
import type { ChatMessage } from '@/records/knowledge';
import { type CoachConnection, openCoachConnection } from './openCoachConnection';

/** The server's side of the chat. Each test decides what it says. */
let coach: Server;
let connection: CoachConnection;
let received: ChatMessage[];
const [onOpen, onLost, onRefused] = [vi.fn(), vi.fn(), vi.fn()];

beforeEach(async () => {
  const server = createServer().listen(0);
  await once(server, 'listening');
  coach = new Server(server);
  modifyConfig({ CHAT_BOT_URL: `http://localhost:${(server.address() as AddressInfo).port}` });
  received = [];
  vi.clearAllMocks();
  connection = openCoachConnection({
    onMessage: (message) => received.push(message),
    onOpen,
    onLost,
    onRefused,
  });
});
afterEach(async () => {
  connection.close();
  await coach.close();
});

const nextSocket = () => new Promise<Socket>((resolve) => void coach.once('connection', resolve));
const hear = (socket: Socket) => {
  const heard: unknown[] = [];
  socket.on('my_message', ({ data }, confirm) => heard.push(data) && confirm?.());
  return heard;
};

test('each new connection asks the coach to begin, until the first text has come', async () => {
  const begins: unknown[] = [];
  for (const isGreeting of [false, true, false]) {
    const connecting = nextSocket();
    if (begins.length === 0) connection.connect('token');
    const socket = await connecting;
    begins.push(socket.handshake.auth);
    if (isGreeting) await socket.emitWithAck('response', { type: 'content', data: 'Hello' });
    socket.conn.close();
  }
  expect(begins).toEqual([true, true, false].map((initiate) => ({ token: 'token', initiate })));
});

test('what isn’t a message is confirmed, but not shown', async () => {
  const connecting = nextSocket();
  connection.connect('token');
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
  ['never confirms anything gets each text only once', false, ['1'], ['2']],
  ['confirms texts gets those again that were not confirmed', true, ['1'], ['1', '2']],
])('a coach who %s', async (_, confirms, before, after) => {
  const connecting = nextSocket();
  connection.connect('token');
  const socket = await connecting;
  await socket.emitWithAck('response', { type: 'content', data: 'Hello', id: 'a', confirms });
  const heard: unknown[] = [];
  // The message arrives, but the connection breaks before that is confirmed.
  socket.on('my_message', ({ data }) => heard.push(data));
  connection.send('1');
  await vi.waitFor(() => expect(heard).toEqual(before));
  const reconnecting = nextSocket();
  socket.conn.close();
  const heardNext = hear(await reconnecting);
  connection.send('2');
  await vi.waitFor(() => expect(heardNext).toEqual(after));
});

test('when the server refuses or ends the connection, another token is asked for, and what was written meanwhile is sent', async () => {
  coach.use(({ handshake }, next) => next(handshake.auth.token === 'old' ? new Error('Expired') : undefined));
  connection.connect('old');
  await vi.waitFor(() => expect(onRefused).toHaveBeenCalledTimes(1));
  expect([onOpen, onLost].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  connection.send('1');
  const connecting = nextSocket();
  connection.connect('new');
  const socket = await connecting;
  const heard = hear(socket);
  await vi.waitFor(() => expect(heard).toEqual(['1']));
  expect(onOpen).toHaveBeenCalledTimes(1);
  socket.disconnect();
  await vi.waitFor(() => expect(onRefused).toHaveBeenCalledTimes(2));
});
