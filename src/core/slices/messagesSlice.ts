import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import type { InboxMessage } from '@/records/knowledge';

export interface MessagesState {
  messageCenter: InboxMessage[];
}

const initialState: MessagesState = { messageCenter: [] };

export const MessagesSlice = createSlice({
  name: 'messages',
  initialState,
  reducers: {
    setMessages: {
      prepare: (messages: InboxMessage[] = []) => ({ payload: messages }),
      reducer(state, { payload }: PayloadAction<InboxMessage[]>) {
        state.messageCenter = payload;
      },
    },
    fetchMessages: unchanged,
    clear: () => initialState,
  },
});

export const messagesConfig: PersistConfig<MessagesState> = { key: 'messages' };

interface WithMessages {
  messages: MessagesState;
}

export const messagesSelectors = {
  getMessages: ({ messages }: WithMessages) => messages.messageCenter,
  getUnreadMessageCount: ({ messages }: WithMessages) =>
    messages.messageCenter.filter(({ isRead }) => isRead === false).length,
};
