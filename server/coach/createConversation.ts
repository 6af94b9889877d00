import { randomUUID } from 'node:crypto';
import type { Socket } from 'socket.io';
import type { ChatMessage } from '@/records/knowledge';

/**
 * The messages to one app, over one connection after the other. A connection can be dead for a while before anybody
 * notices, so each message is sent again on the next one until the app confirms it. The app does the same.
 */
export function createConversation() {
  let line: Socket | undefined;
  const unconfirmed = new Map<string, ChatMessage>();
  const heard = new Set<string>();
  let lastAnswer: Promise<void> = Promise.resolve();

  const send = (id: string, message: ChatMessage) =>
    line?.emit('response', { ...message, id, confirms: true }, () => unconfirmed.delete(id));

  return {
    /** `isNew` is true if the app has started anew. It shows no earlier messages then, so they aren't sent again. */
    continueOn(newLine: Socket, isNew: boolean) {
      line = newLine;
      if (isNew) unconfirmed.clear();
      for (const [id, message] of unconfirmed) send(id, message);
    },
    tell(message: ChatMessage) {
      const id = randomUUID();
      unconfirmed.set(id, message);
      send(id, message);
    },
    /** For messages that mean nothing later, such as "typing". They are never sent again. */
    hint: (message: ChatMessage) => line?.emit('response', message),
    /** Some answers take longer than others, and still come in the order of the questions. */
    answerInTurn(answer: () => Promise<void>) {
      const turn = lastAnswer.then(answer);
      lastAnswer = turn.catch(() => {});
      return turn;
    },
    /** Whether a message comes for the first time. */
    isNew(id: string) {
      const isNew = !heard.has(id);
      heard.add(id);
      return isNew;
    },
  };
}

export type Conversation = ReturnType<typeof createConversation>;
