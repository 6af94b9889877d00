// @vitest-environment happy-dom
import { act } from 'react';
import { expect, it, vi } from 'vitest';
import { openHook, serve, store, until } from '../../../../test/openHook';
import { usePersonalDataUpdate } from './usePersonalDataUpdate';

it('reports a refusal that comes with a success status, and keeps the profile', async () => {
  serve('postUserPersonalData', () => ({ success: false, error_message: 'Too heavy' }));
  const { userInfo } = store.getState().user;
  const dispatched = vi.spyOn(store, 'dispatch');
  const profile = openHook(usePersonalDataUpdate);
  act(() => profile.current.updatePersonalData({ weight: 900 }));
  await until(() => expect(dispatched).toHaveBeenCalled());
  expect(dispatched.mock.calls).toMatchObject([
    [{ type: 'ui/handleError', payload: { error: { message: 'Too heavy' } } }],
  ]);
  expect(store.getState().user.userInfo).toBe(userInfo);
});
