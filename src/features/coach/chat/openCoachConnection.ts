import { io } from 'socket.io-client';
import { config } from '@/config/config';
import { ChatMessageTypes } from '@/constants/knowledge';
import { createRandomId } from '@/platform/randomId';
import type { ChatMessage, ChatSocketAuth } from '@/records/knowledge';
import { isChatMessage } from './isChatMessage';

interface CoachConnectionEvents {
  onMessage: (message: ChatMessage) => void;
  onOpen: () => void;
  /** The connection is lost, or couldn't be made. It is tried again, unless `onRefused` is called, too. */
  onLost: () => void;
  /** The server has refused the connection. It needs another token. */
  onRefused: () => void;
}

export type CoachConnection = ReturnType<typeof openCoachConnection>;

/**
 * The connection with the coach. However often it breaks, no message arrives twice, and their order stays the same. If
 * the server confirms messages, none is lost either.
 */
export function openCoachConnection({ onMessage, onOpen, onLost, onRefused }: CoachConnectionEvents) {
  let token = '';
  let isGreeted = false;
  let serverConfirms = false;
  const received = new Set<string>();
  /** Messages that the server hasn't confirmed yet. Only the first one has been sent. */
  const waiting: { id: string; data: string }[] = [];

  const socket = io(config.CHAT_BOT_URL, {
    transports: ['websocket'],
    autoConnect: false,
    forceNew: true,
    auth: (introduce) => introduce({ token, initiate: !isGreeted } satisfies ChatSocketAuth),
  });

  const sendFirst = () => {
    const [message] = waiting;
    if (!message || !socket.connected) return;
    const sendNext = () => {
      if (waiting[0] !== message) return;
      waiting.shift();
      sendFirst();
    };
    if (serverConfirms) {
      socket.emit('my_message', message, sendNext);
    } else {
      socket.emit('my_message', { data: message.data });
      sendNext();
    }
  };

  const receive = (message: unknown) => {
    if (!isChatMessage(message)) return;
    const { type, id, confirms } = message;
    if (confirms && id) {
      serverConfirms = true;
      if (received.has(id)) return;
      received.add(id);
    }
    if (type === ChatMessageTypes.CONTENT) isGreeted = true;
    onMessage(message);
  };

  socket.on('connect', () => {
    onOpen();
    sendFirst();
  });
  socket.on('response', (message: unknown, confirm: unknown) => {
    receive(message);
    if (typeof confirm === 'function') confirm();
  });
  const handleLoss = () => {
    onLost();
    // If the connection was just bad, the socket tries again by itself. If the server has refused it, it doesn't.
    if (!socket.active) onRefused();
  };
  socket.on('connect_error', handleLoss);
  socket.on('disconnect', handleLoss);

  return {
    connect(newToken: string) {
      token = newToken;
      if (socket.connected) onOpen();
      else socket.connect();
    },
    send(data: string) {
      waiting.push({ id: createRandomId(), data });
      if (waiting.length === 1) sendFirst();
    },
    close() {
      socket.off();
      socket.disconnect();
    },
  };
}
