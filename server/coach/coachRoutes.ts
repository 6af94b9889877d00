import { Server, type Socket } from 'socket.io';
import { z } from 'zod';
import { ChatMessageTypes } from '@/constants/knowledge';
import { BEActivityTypes } from '@/constants/workout';
import type { Topic } from '../frame/context';
import { clientsOf } from '../session/clients';
import { hash, newSecret } from '../session/sessions';
import { signedInClient } from '../session/signedInClient';
import { savedWorkoutsOf } from '../workout/savedWorkouts';
import { scheduleOf } from '../workout/schedule';
import { findAnswer, greeting, noAnswer } from './answers';
import { readMoment } from './readMoment';

/** The app asks for a token once, and its socket comes back with it for as long as the app is open. */
const TOKEN_LIFE = 7 * 24 * 60 * 60_000;

const authForm = z.object({ token: z.string(), initiate: z.boolean().default(false) });
const messageForm = z.object({ data: z.string().trim().min(1).max(2000) });

/** The chat with the coach: a bot that answers by keywords, in English. */
export const coachRoutes: Topic = (app, context) => {
  const clients = clientsOf(context);
  const tokens = context.store.table<{ expires_at: number }>('chatTokens');

  app.post('/api/chatbot/token/issue', (c) => {
    const { code } = signedInClient(c, context);
    const now = context.now().getTime();
    for (const [key, { expires_at }] of tokens.entries(code)) if (expires_at <= now) tokens.delete(key);
    const token = `${code}/${newSecret()}`;
    tokens.set(`${code}/${hash(token)}`, { expires_at: now + TOKEN_LIFE });
    return c.json({ success: true, token });
  });

  context.onListen((server) => {
    const io = new Server(server, { transports: ['websocket'], serveClient: false });
    io.use((socket, next) => next(findClient(socket) ? undefined : new Error('The chat token is not good')));
    io.on('connection', (socket) => {
      // A socket that comes back goes on with the conversation.
      if (authForm.parse(socket.handshake.auth).initiate) say(socket, greeting);
      socket.on('my_message', (message) => {
        answer(socket, message).catch((error) => context.log(`The coach could not answer: ${error.stack}`));
      });
    });
    return () => void io.close();
  });

  function findClient(socket: Socket) {
    const { token = '' } = authForm.safeParse(socket.handshake.auth).data ?? {};
    const [code = ''] = token.split('/');
    const isGood = (tokens.get(`${code}/${hash(token)}`)?.expires_at ?? 0) > context.now().getTime();
    return isGood ? clients.get(code) : undefined;
  }

  async function answer(socket: Socket, message: unknown) {
    const client = findClient(socket);
    if (!client) return socket.disconnect();
    const question = messageForm.safeParse(message).data?.data;
    if (!question) return;
    socket.emit('response', { type: ChatMessageTypes.TYPING });
    // Who writes of chest pain "since today at 7 am" doesn't want to run then.
    const known = findAnswer(question);
    const moment = known ? undefined : readMoment(question, context.now(), client.timezone);
    if (!moment) return say(socket, known ?? noAnswer);
    const hasRun = savedWorkoutsOf(context)
      .all(client)
      .some(({ type }) => type === BEActivityTypes.FIRST_RUN);
    if (hasRun) return say(socket, 'You’ve done your first run. The next ones are in your plan.');
    if (moment <= context.now())
      return say(socket, 'That time has passed already. When would you like to run?');
    scheduleOf(context).set(client, { type: BEActivityTypes.FIRST_RUN, scheduled_at: moment.toISOString() });
    await context.store.saved();
    say(socket, 'Done! Your first run is scheduled.');
    socket.emit('response', { type: ChatMessageTypes.SCHEDULED });
  }
};

function say(socket: Socket, data: string) {
  socket.emit('response', { type: ChatMessageTypes.CONTENT, data });
}
