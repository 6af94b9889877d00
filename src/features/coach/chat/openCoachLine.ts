import { io } from 'socket.io-client';
import { config } from '@/config/config';
import { ChatMessageTypes } from '@/constants/knowledge';
import { createRandomId } from '@/platform/randomId';
import type { ChatMessage, ChatSocketAuth } from '@/records/knowledge';
import { isChatMessage } from './isChatMessage';

interface CoachLineEvents {
  onMessage: (message: ChatMessage) => void;
  onOpen: () => void;
  /** So is each attempt that fails. It comes back by itself, unless it is refused. */
  onLost: () => void;
  /** The server wants another token. */
  onRefused: () => void;
}

export type CoachLine = ReturnType<typeof openCoachLine>;

/** The connection with the coach. However often it breaks, what is said over it arrives once and in order. */
export function openCoachLine({ onMessage, onOpen, onLost, onRefused }: CoachLineEvents) {
  let token = '';
  let isGreeted = false;
  let serverConfirms = false;
  const received = new Set<string>();
  /** What the server hasn't confirmed. The first one is on its way. */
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
    // After a bad connection the socket tries again by itself, after a refusal it doesn't.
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
