// @vitest-environment happy-dom
import { QueryClientProvider } from '@tanstack/react-query';
import { act, createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { createRequestError } from '@/api/createRequestError';
import { queryClient } from '@/api/queryClient';
import { actions } from '@/core/actions';
import type { ChatMessage } from '@/records/knowledge';
import { startStore } from '../../../../test/startStore';
import type { openCoachConnection } from './openCoachConnection';
import { useConversation } from './useConversation';

type Events = Parameters<typeof openCoachConnection>[0];

const { navigation, connection } = vi.hoisted(() => ({
  navigation: { isFocused: true },
  connection: { events: undefined as unknown, connect: vi.fn(), send: vi.fn(), close: vi.fn() },
}));
vi.mock('@react-navigation/native', () => ({ useIsFocused: () => navigation.isFocused }));
vi.mock('./openCoachConnection', () => ({
  openCoachConnection(events: Events) {
    connection.events = events;
    return connection;
  },
}));
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

let store: ReturnType<typeof startStore>;
let getToken: ReturnType<typeof vi.fn>;
let conversation: ReturnType<typeof useConversation>;
let root: ReturnType<typeof createRoot>;

function Screen() {
  conversation = useConversation();
  return null;
}
const draw = () => {
  const screen = createElement(QueryClientProvider, { client: queryClient }, createElement(Screen));
  // biome-ignore lint/correctness/noChildrenProp: the type of this provider asks for it
  act(() => root.render(createElement(Provider, { store, children: screen })));
};
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
const say = (message: ChatMessage) => act(() => (connection.events as Events).onMessage(message));
const read = () => conversation.bubbles.map(({ sender, message = '…' }) => `${sender}: ${message}`);

beforeEach(() => {
  vi.useFakeTimers();
  navigation.isFocused = true;
  store = startStore(function* () {});
  getToken = vi.spyOn(Api, 'getChatBotToken') as unknown as typeof getToken;
  getToken.mockImplementation(async () => ({ data: { token: `token ${getToken.mock.calls.length}` } }));
  root = createRoot(document.createElement('div'));
});
afterEach(() => {
  act(() => root.unmount());
  queryClient.clear();
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.clearAllMocks();
});

it('shows the coach’s lines one by one, and lets the person write after the first text', async () => {
  draw();
  await pass(0);
  say({ type: 'content', data: 'One\r\n\r\nTwo\n  \n' });
  say({ type: 'typing' });
  expect(read()).toEqual(['coach: …']);
  await pass(700);
  expect(read()).toEqual(['coach: One']);
  say({ type: 'content', data: 'Three' });
  await pass(1400);
  expect([read(), conversation.canWrite]).toEqual([['coach: One', 'coach: Two'], true]);
  act(() => conversation.write('Four'));
  await pass(700);
  expect(read()).toEqual(['coach: One', 'coach: Two', 'user: Four', 'coach: Three']);
  expect(conversation.bubbles.map(({ isFirstInSequence }) => isFirstInSequence)).toEqual([
    true,
    false,
    true,
    true,
  ]);
});

it('removes the three dots when the connection is lost, and shows earlier messages in a bubble for each line', async () => {
  draw();
  await pass(0);
  const earlier = [
    { type: 'content', data: 'Hi\n\nthere', id: '1' },
    { type: 'content', data: 'Hello', id: '1', sender: 'user' },
    { type: 'enable' },
    { type: 'typing' },
    JSON.parse('null'),
    { type: 'content' },
  ] as const;
  say({ type: 'sync', messages: [...earlier] });
  say({ type: 'typing' });
  act(() => (connection.events as Events).onLost());
  expect(read()).toEqual(['coach: Hi', 'coach: there', 'user: Hello']);
  expect(new Set(conversation.bubbles.map(({ id }) => id)).size).toBe(3);
  expect(conversation.canWrite).toBe(true);
});

it('asks for a token until it gets one, at once when the internet is back, and for another one if it is refused', async () => {
  getToken.mockRejectedValue(createRequestError('Network Error'));
  draw();
  await pass(20_000);
  const earlier = getToken.mock.calls.length;
  expect(connection.connect).not.toHaveBeenCalled();
  expect(conversation.status).toBe('lost');
  getToken.mockImplementation(async () => ({ data: { token: 'the same' } }));
  act(() => void store.dispatch(actions.network.setConnected(true)));
  await pass(0);
  expect(getToken).toHaveBeenCalledTimes(earlier + 1);
  expect(connection.connect).toHaveBeenCalledTimes(1);
  expect(conversation.status).toBe('pending');
  act(() => (connection.events as Events).onOpen());
  expect(conversation.status).toBe('open');

  // Even if the server refuses every token, it is asked for the next one only after a minute or two, by chance.
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  for (const refusals of [1, 2]) {
    act(() => (connection.events as Events).onRefused());
    await pass(89_000);
    expect(connection.connect).toHaveBeenCalledTimes(refusals);
    await pass(1100);
    expect(connection.connect).toHaveBeenCalledTimes(refusals + 1);
  }

  act(() => (connection.events as Events).onLost());
  expect(conversation.status).toBe('lost');
  act(() => conversation.reconnect());
  expect(conversation.status).toBe('pending');
  await pass(0);
  expect(connection.connect).toHaveBeenCalledTimes(4);
  act(() => void store.dispatch(actions.network.setConnected(false)));
  expect(conversation.status).toBe('lost');
});

it('shows a badge for lines that come behind another tab, and refreshes the person’s details when the coach’s tab is left, but not at a sign-out', async () => {
  draw();
  await pass(0);
  const isSeen = () => store.getState().ui.introduced.coach_notif_badge;
  expect(isSeen()).toBe(true);
  navigation.isFocused = false;
  draw();
  expect(store.dispatchedOf(actions.user.refreshClientDetails)).toHaveLength(1);
  say({ type: 'content', data: 'One' });
  await pass(700);
  expect(isSeen()).toBe(false);
  navigation.isFocused = true;
  draw();
  expect(isSeen()).toBe(true);
  act(() => root.render(null));
  expect(connection.close).toHaveBeenCalledTimes(1);
  expect(store.dispatchedOf(actions.user.refreshClientDetails)).toHaveLength(1);
});
