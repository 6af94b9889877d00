import { Server, type Socket } from 'socket.io';
import { z } from 'zod';
import { ChatMessageTypes } from '@/constants/knowledge';
import { BEActivityTypes } from '@/constants/workout';
import type { Topic } from '../frame/context';
import { type Client, clientsOf } from '../session/clients';
import { hash, newSecret } from '../session/sessions';
import { signedInClient } from '../session/signedInClient';
import { streaksOf } from '../streaks/streaks';
import { scheduleOf } from '../workout/schedule';
import { coachTexts, findAnswer, listWords } from './answers';
import { readMoment } from './readMoment';

/** The app asks for a token once, and its socket comes back with it for as long as the app is open. */
const tokenLife = 7 * 24 * 60 * 60_000;

const authForm = z.object({ token: z.string(), initiate: z.boolean().default(false) });
const messageForm = z.object({ data: z.string().trim().min(1) });

/** The chat with the coach: a bot that knows a few words. */
export const coachRoutes: Topic = (app, context) => {
  const clients = clientsOf(context);
  const tokens = context.store.table<{ expires_at: number }>('chatTokens');

  app.post('/api/chatbot/token/issue', (c) => {
    const { code } = signedInClient(c, context);
    const now = context.now().getTime();
    for (const [key, { expires_at }] of tokens.entries(code)) {
      if (expires_at <= now) tokens.delete(key);
    }
    const token = `${code}/${newSecret()}`;
    tokens.set(keyOf(token), { expires_at: now + tokenLife });
    return c.json({ success: true, token });
  });

  context.onListen((server) => {
    const io = new Server(server, { transports: ['websocket'], serveClient: false });
    io.use((socket, next) => next(findClient(socket) ? undefined : new Error('The chat token is not good')));
    io.on('connection', (socket) => {
      const { initiate } = authForm.parse(socket.handshake.auth);
      const newcomer = initiate && findClient(socket);
      if (newcomer) greet(newcomer, socket);
      // Some answers take longer than others, and still come in the order of the questions.
      let lastAnswer: Promise<unknown> = Promise.resolve();
      socket.on('my_message', (input: unknown) => {
        const client = findClient(socket);
        if (!client) return socket.disconnect();
        const message = messageForm.safeParse(input).data;
        if (!message) return;
        lastAnswer = lastAnswer
          .then(() => answer(client, socket, message.data))
          .catch((error) => context.log(`The coach could not answer: ${error.stack}`));
      });
    });
    return () => void io.close();
  });

  function findClient(socket: Socket) {
    const { token = '' } = authForm.safeParse(socket.handshake.auth).data ?? {};
    const isGood = (tokens.get(keyOf(token))?.expires_at ?? 0) > context.now().getTime();
    return isGood ? clients.get(ownerOf(token)) : undefined;
  }

  function greet(client: Client, socket: Socket) {
    const { greeting, firstRunOffer } = coachTexts[client.locale];
    const lines = [greeting, listWords(client.locale)];
    if (!streaksOf(context).hasFirstRun(client)) lines.push(firstRunOffer);
    say(socket, lines.join('\n'));
  }

  async function answer(client: Client, socket: Socket, question: string) {
    socket.emit('response', { type: ChatMessageTypes.TYPING });
    const moment = readMoment(question, context.now(), client);
    if (!moment || streaksOf(context).hasFirstRun(client))
      return say(socket, findAnswer(question, client.locale));
    scheduleOf(context).set(client, { type: BEActivityTypes.FIRST_RUN, scheduled_at: moment.toISOString() });
    await context.store.saved();
    say(socket, coachTexts[client.locale].hasScheduled);
    socket.emit('response', { type: ChatMessageTypes.SCHEDULED });
  }
};

const ownerOf = (token: string) => token.split('/')[0] ?? '';
const keyOf = (token: string) => `${ownerOf(token)}/${hash(token)}`;

const say = (socket: Socket, data: string) =>
  socket.emit('response', { type: ChatMessageTypes.CONTENT, data });
