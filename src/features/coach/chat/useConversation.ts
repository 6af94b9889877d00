import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { ChatMessageTypes, ChatSenderTypes } from '@/constants/knowledge';
import { actions } from '@/core/actions';
import { createRandomId } from '@/platform/randomId';
import type { ChatMessage } from '@/records/knowledge';
import { type ChatBubbleItem, createChatBubble } from './createChatBubble';
import { isChatMessage } from './isChatMessage';
import { readLines } from './readLines';
import { useCoachChat } from './useCoachChat';

const { CONTENT, ENABLE, SCHEDULED, SYNC, TYPING } = ChatMessageTypes;
const { COACH, USER } = ChatSenderTypes;

/** What the coach and the person have written since the screen was opened. Nothing of it is stored. */
export function useConversation() {
  const dispatch = useDispatch();
  const [bubbles, setBubbles] = useState<readonly ChatBubbleItem[]>([]);
  const [canWrite, setCanWrite] = useState(false);

  const addBubble = (message: ChatMessage, sender: ChatSenderTypes) => {
    // With a new id, because the server may use the same one twice, or give none.
    const ownMessage = { ...message, id: createRandomId() };
    setBubbles((bubbles) => {
      const earlier = withoutTyping(bubbles);
      return [...earlier, createChatBubble(sender, ownMessage, earlier.at(-1)?.sender)];
    });
  };
  /**
   * Adds one of the earlier messages, which the server may send again all at once. Only texts count: what was being
   * written or scheduled at that time is over.
   */
  const addEarlier = ({ type, data, sender }: ChatMessage) => {
    if (type === ENABLE) setCanWrite(true);
    if (type !== CONTENT) return;
    for (const line of readLines(data)) addBubble({ type, data: line }, sender === USER ? USER : COACH);
  };
  const handle = (message: ChatMessage, sender: ChatSenderTypes = COACH) => {
    switch (message.type) {
      case CONTENT:
      case TYPING:
        return addBubble(message, sender);
      case SYNC:
        return message.messages?.filter(isChatMessage).forEach(addEarlier);
      case ENABLE:
        return setCanWrite(true);
      case SCHEDULED:
        Analytics.maybeLogCustomEvent(AnalyticsEvents.FIRST_RUN_SCHEDULE, { coach: true });
        dispatch(actions.workoutsPlan.refreshScheduledWorkouts(true));
    }
  };
  // If the connection is lost, the three dots go: nobody can be writing any more.
  const { connection, status, reconnect } = useCoachChat(handle, () => setBubbles(withoutTyping));

  const write = (text: string) => {
    connection.current?.send(text);
    Analytics.maybeLogCustomEvent(AnalyticsEvents.COACH_USER_REPLY);
    handle({ type: CONTENT, data: text }, USER);
  };
  return { bubbles, canWrite, write, status, reconnect };
}

/** Leaves out the three dots, which go as soon as anything else is added. */
const withoutTyping = (bubbles: readonly ChatBubbleItem[]) => bubbles.filter(({ type }) => type !== TYPING);
