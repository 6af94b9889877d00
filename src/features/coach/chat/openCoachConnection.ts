import { io } from 'socket.io-client';
import { config } from '@/config/config';
import { ChatMessageTypes } from '@/constants/knowledge';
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
 * The connection with the coach. What is written while it is broken is sent as soon as it is back. It may take a minute
 * to notice that it is broken. So what it has sent since the server's last sign of life is sent once more.
 */
export function openCoachConnection({ onMessage, onOpen, onLost, onRefused }: CoachConnectionEvents) {
  let token = '';
  let isGreeted = false;
  let signsOfLife = 0;

  const socket = io(config.CHAT_BOT_URL, {
    transports: ['websocket'],
    autoConnect: false,
    forceNew: true,
    auth: (introduce) => introduce({ token, initiate: !isGreeted } satisfies ChatSocketAuth),
  });

  socket.io.on('ping', () => signsOfLife++);
  socket.on('connect', onOpen);
  socket.on('response', (message: unknown, confirm: unknown) => {
    signsOfLife++;
    if (isChatMessage(message)) {
      if (message.type === ChatMessageTypes.CONTENT) isGreeted = true;
      onMessage(message);
    }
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
      const signsBefore = signsOfLife;
      // The server needn't confirm it. This only fails if the connection is lost after the message was sent.
      socket.emitWithAck('my_message', { data }).catch(() => {
        if (signsOfLife === signsBefore) socket.emit('my_message', { data });
      });
    },
    close() {
      socket.off();
      socket.disconnect();
    },
  };
}
