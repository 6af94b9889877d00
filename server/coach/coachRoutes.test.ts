import { io, type Socket } from 'socket.io-client';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { startBackend } from '../testing/startBackend';
import { startPerson } from '../testing/startPerson';
import { readMoment } from './readMoment';

let backend: Awaited<ReturnType<typeof startBackend>>;
let sockets: Socket[] = [];
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(async () => {
  for (const socket of sockets) socket.disconnect();
  sockets = [];
  await backend.close();
});

type Message = { type: string; data?: string };

/** Connects as the app does. `next` waits for the given number of messages. */
async function connect(token: string, initiate: boolean) {
  const socket = io(backend.url, {
    transports: ['websocket'],
    auth: { token, initiate },
    reconnection: false,
  });
  sockets.push(socket);
  const messages: Message[] = [];
  socket.on('response', (message) => messages.push(message));
  await new Promise((resolve, reject) => {
    socket.on('connect', () => resolve(undefined));
    socket.on('connect_error', reject);
  });
  return {
    say: (data: unknown) => socket.emit('my_message', { data }),
    next: async (count: number) => {
      await expect.poll(() => messages.length).toBe(count);
      return messages.splice(0);
    },
  };
}

async function startChat() {
  const person = await startPerson(backend);
  const { body } = await person.ask<{ token: string }>('POST', '/api/chatbot/token/issue');
  return { ...person, token: body.token };
}

it('the coach greets once, with the words that it knows, and answers them', async () => {
  const { token } = await startChat();
  const first = await connect(token, true);
  expect(await first.next(1)).toMatchObject([{ type: 'content', data: expect.stringContaining('shoes') }]);
  const again = await connect(token, false);
  again.say({ not: 'a text' });
  again.say('Shoes?');
  expect(await again.next(2)).toEqual([
    { type: 'typing' },
    { type: 'content', data: expect.stringMatching(/^Choose the pair/) },
  ]);
  again.say('I have had CHEST pain since today at 7 am');
  expect(await again.next(2)).toMatchObject([{}, { data: expect.stringContaining('emergency number') }]);
});

it('messages that are sent at the same time are answered in order', async () => {
  const { token } = await startChat();
  const chat = await connect(token, false);
  chat.say('Tomorrow at 18:30');
  chat.say('Food');
  const answers = (await chat.next(5)).filter(({ type }) => type !== 'typing');
  expect(answers).toMatchObject([
    { data: expect.stringContaining('scheduled') },
    { type: 'scheduled' },
    { data: expect.stringContaining('banana') },
  ]);
});

it('the coach schedules the first run, as long as there is one to come', async () => {
  const { token, ask, get } = await startChat();
  const chat = await connect(token, false);
  chat.say('Tomorrow at 18:30, or I want to die');
  expect(await chat.next(2)).toMatchObject([{}, { data: expect.stringContaining('emergency number') }]);
  expect(await get('/api/workouts/schedule')).toEqual([]);
  chat.say('Tomorrow at 18:30');
  expect(await chat.next(3)).toMatchObject([
    { type: 'typing' },
    { type: 'content', data: expect.stringContaining('is scheduled') },
    { type: 'scheduled' },
  ]);
  expect(await get('/api/workouts/schedule')).toEqual([
    { type: 'first-run', scheduled_at: '2026-03-03T17:30:00.000Z' },
  ]);
  await ask('POST', '/api/v2/workouts', {
    type: 'first-run',
    source: 'Tarvo 1.0.0',
    status: 'completed',
    source_device: 'app',
    mode: 'outdoor',
    time_spent: 600,
    calories: 80,
    completion_date: '2026-03-02T09:00:00.000Z',
    runs: [{ distance: 1000, total_time: 600, pace: '1.7' }],
  });
  chat.say('Tomorrow at 18:30');
  expect(await chat.next(2)).toMatchObject([{}, { data: expect.stringContaining('emergency number') }]);
  const later = await connect(token, true);
  expect(await later.next(1)).toMatchObject([{ data: expect.not.stringContaining('first run') }]);
});

it('without a good token there is no chat', async () => {
  const { token } = await startChat();
  for (const wrong of ['', 'x', `${token}x`]) await expect(connect(wrong, true)).rejects.toThrow('token');
  backend.pass(8 * 24 * 60);
  await expect(connect(token, true)).rejects.toThrow('token');
});

it.each([
  ['en', 'Tomorrow at 18:00', '2026-03-03T17:00:00.000Z'],
  ['en', 'tomorrow at 6 pm', '2026-03-03T17:00:00.000Z'],
  ['en', '“At 12:15 a.m. tomorrow!”', '2026-03-02T23:15:00.000Z'],
  ['en', 'Tomorrow at 25', undefined],
  ['en', 'Tomorrow 17-18 h', undefined],
  ['en', 'At 18:00', undefined],
  ['en', 'I can’t tomorrow at 18:00', undefined],
  ['de', 'morgen um 18 Uhr', '2026-03-03T17:00:00.000Z'],
  ['de', 'Um 18 Uhr 30 morgen', '2026-03-03T17:30:00.000Z'],
  ['es', '¡Mañana a las 18:00!', '2026-03-03T17:00:00.000Z'],
  ['es', 'manana a la 1 p. m.', '2026-03-03T12:00:00.000Z'],
  ['fr', 'Demain, à 18\u00a0h\u00a030', '2026-03-03T17:30:00.000Z'],
  ['it', 'Domani alle ore 18.30', '2026-03-03T17:30:00.000Z'],
] as const)('%s: "%s" names %s', (locale, text, expected) => {
  const now = new Date('2026-03-02T10:00:00Z');
  expect(readMoment(text, now, { locale, timezone: 'Europe/Berlin' })?.toISOString()).toBe(expected);
});
