import { expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { createRequestError } from '@/api/createRequestError';
import { actions } from '@/core/actions';
import { appStateActions } from '@/core/appStateActions';
import { phoneApp } from '../../../../test/phone/appState';
import { startStore } from '../../../../test/startStore';
import { accountDeletionSaga } from './accountDeletionSaga';

it.each([
  ['accepts', async () => ({ status: 200, data: { success: true } }), true],
  ['accepts with an empty reply', async () => ({ status: 204, data: {} }), true],
  ['refuses with a success status', async () => ({ status: 200, data: { success: false } }), undefined],
  [
    'can not be reached',
    async () => {
      throw createRequestError('Network Error');
    },
    undefined,
  ],
])('the account is deleted only if the server agrees: it %s', async (_, reply, isDeleted) => {
  vi.spyOn(Api, 'postDeletionReasons').mockImplementation(reply);
  const store = startStore(accountDeletionSaga, {
    network: { cachedNetworkActions: [{ action: { type: 'run' }, uuid: '1' }] },
    user: { isFirstRunUnsent: true },
    firstRun: { earnedLevel: 3 },
  });
  store.dispatch(actions.user.postDeleteAccount('other'));
  expect(store.getState().ui.onSync.user.loading).toBe(true);
  await vi.waitFor(() => expect(store.getState().ui.onSync.user.loading).toBe(false));
  expect(store.getState().user.accountDeleted).toBe(isDeleted);
  const { network, user, firstRun } = store.getState();
  const waiting = [...network.cachedNetworkActions, user.isFirstRunUnsent, firstRun.earnedLevel];
  expect(waiting.filter(Boolean)).toHaveLength(isDeleted ? 0 : 3);
  expect(store.dispatchedOf(actions.ui.handleError)).toHaveLength(isDeleted ? 0 : 1);
});

it.each([
  ['while they read the goodbye', 'active', 'background', 0],
  ['by way of an iPhone’s list of apps, where it may be closed', 'active', 'inactive', 0],
  ['before the answer comes', 'background', 'background', 1],
] as const)('leaving the app %s signs them out', (_, state, next, signOuts) => {
  phoneApp.goTo(state);
  const store = startStore(accountDeletionSaga);
  store.dispatch(actions.user.setAccountDeleted());
  // What is reported while they read counts as nobody's.
  expect(store.dispatchedOf(actions.experiments.clear)).toHaveLength(1);
  expect(store.dispatchedOf(actions.session.logOut)).toHaveLength(signOuts);
  store.dispatch(appStateActions[next]());
  expect(store.dispatchedOf(actions.session.logOut)).toHaveLength(1);
});
