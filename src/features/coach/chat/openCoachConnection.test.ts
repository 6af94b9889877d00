import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Server, type Socket } from 'socket.io';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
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
  socket.on('my_message', (message) => heard.push(message));
  return heard;
};

it('each new connection asks the coach to begin, until the first text has come', async () => {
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

it('what isn’t a message is confirmed, but not shown', async () => {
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

it.each([
  ['an answer', (socket: Socket) => socket.emitWithAck('response', { type: 'typing' })],
  [
    'a ping',
    (socket: Socket) => {
      socket.conn.transport.send([{ type: 'ping' }]);
      return once(socket.conn, 'heartbeat');
    },
  ],
])('after %s, only what is written while the connection is broken is sent', async (_, giveSign) => {
  const connecting = nextSocket();
  connection.connect('token');
  const socket = await connecting;
  const heard = hear(socket);
  connection.send('1');
  await vi.waitFor(() => expect(heard).toEqual([{ data: '1' }]));
  await giveSign(socket);
  const reconnecting = nextSocket();
  socket.conn.close();
  await vi.waitFor(() => expect(onLost).toHaveBeenCalledTimes(1));
  for (const text of ['2', '3']) connection.send(text);
  const heardNext = hear(await reconnecting);
  await vi.waitFor(() => expect(heardNext).toEqual([{ data: '2' }, { data: '3' }]));
});

it('what a dead connection has swallowed is sent once more, in order, and never a third time', async () => {
  let connecting = nextSocket();
  connection.connect('token');
  let socket = await connecting;
  socket.request.socket.pause();
  connection.send('1');
  for (const [text, expected] of [
    ['2', ['1', '2']],
    ['3', ['2', '3']],
  ] as const) {
    onLost.mockClear();
    connecting = nextSocket();
    socket.request.socket.destroy();
    await vi.waitFor(() => expect(onLost).toHaveBeenCalled());
    connection.send(text);
    socket = await connecting;
    const heard = hear(socket);
    await vi.waitFor(() => expect(heard).toEqual(expected.map((data) => ({ data }))));
  }
});

it('when the server refuses or ends the connection, another token is asked for, and what was written meanwhile is sent', async () => {
  coach.use(({ handshake }, next) => next(handshake.auth.token === 'old' ? new Error('Expired') : undefined));
  connection.connect('old');
  await vi.waitFor(() => expect(onRefused).toHaveBeenCalledTimes(1));
  expect([onOpen, onLost].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  connection.send('1');
  const connecting = nextSocket();
  connection.connect('new');
  const socket = await connecting;
  const heard = hear(socket);
  await vi.waitFor(() => expect(heard).toEqual([{ data: '1' }]));
  expect(onOpen).toHaveBeenCalledTimes(1);
  socket.disconnect();
  await vi.waitFor(() => expect(onRefused).toHaveBeenCalledTimes(2));
});
