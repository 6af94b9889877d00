import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { enabledFeatures } from '@/analytics/enabledFeatures';
import { actions } from '@/core/actions';
import { phoneInbox } from '../../../../test/phone/inbox';
import { startStore } from '../../../../test/startStore';
import { messagesSagas } from './messagesSagas';
import { openMessage } from './openMessage';

const item = { id: 1, title: 'Hello', sentAt: new Date(), isRead: false };

/** Makes the inbox wait with its answer, until the returned function is called. */
function hold() {
  let release = () => {};
  phoneInbox.whenReady = new Promise((resolve) => {
    release = resolve;
  });
  return release;
}
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  vi.spyOn(enabledFeatures, 'optimove', 'get').mockReturnValue(true);
  Object.assign(phoneInbox, { items: [item], presented: [], reads: 0, whenReady: Promise.resolve() });
});
afterEach(() => void vi.restoreAllMocks());

it('reads only once more, however much has changed during the first reading', async () => {
  const release = hold();
  const store = startStore(messagesSagas, { session: { token: 'Ann' } });
  const read = { ...item, isRead: true };
  phoneInbox.change([item]);
  phoneInbox.change([read]);
  store.dispatch(actions.messages.fetchMessages());
  expect(phoneInbox.reads).toBe(1);
  release();
  await settle();
  expect(phoneInbox.reads).toBe(2);
  expect(store.getState().messages.messageCenter).toEqual([read]);
});

it('reads only while somebody is signed in, and drops an answer that comes after they have signed out', async () => {
  const store = startStore(messagesSagas);
  phoneInbox.change([item]);
  expect(phoneInbox.reads).toBe(0);
  const release = hold();
  store.dispatch(actions.session.setSessionToken('Ann', null));
  store.dispatch(actions.session.resetSession());
  release();
  await settle();
  expect(phoneInbox.reads).toBe(1);
  expect(store.getState().messages.messageCenter).toEqual([]);
  expect(store.getState().ui.onSync.messages.loading).toBe(false);
});

it('reads again after an answer that never came', async () => {
  vi.useFakeTimers();
  const release = hold();
  const store = startStore(messagesSagas, { session: { token: 'Ann' } });
  await vi.advanceTimersByTimeAsync(30_000);
  expect(store.dispatchedOf(actions.ui.handleError)).toHaveLength(1);
  release();
  store.dispatch(actions.messages.fetchMessages());
  await vi.advanceTimersByTimeAsync(0);
  expect(store.getState().messages.messageCenter).toEqual([item]);
  vi.useRealTimers();
});

it('gives the service its own message to show, and not the stored copy', async () => {
  await openMessage(JSON.parse(JSON.stringify(item)));
  expect(phoneInbox.presented[0]).toBe(item);
});
