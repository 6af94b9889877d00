// @vitest-environment happy-dom
import { useIsFocused } from '@react-navigation/native';
import { act } from 'react';
import { expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { drawScreen } from '../../../test/drawScreen';
import { startStore } from '../../../test/startStore';
import { useLocationQuestion } from './useLocationQuestion';

vi.mock('@react-navigation/native', () => ({ useIsFocused: vi.fn() }));

function RunTab() {
  useLocationQuestion(true);
  return null;
}

it('asks once each time that the run tab is opened, whatever else is asked meanwhile', async () => {
  const store = startStore(function* () {});
  vi.mocked(useIsFocused).mockReturnValue(true);
  const { draw } = await drawScreen(store, <RunTab />);
  const open = (isFocused: boolean) => {
    vi.mocked(useIsFocused).mockReturnValue(isFocused);
    return draw(<RunTab />);
  };
  const dispatch = (action: Parameters<typeof store.dispatch>[0]) => act(async () => store.dispatch(action));
  const countQuestions = () => store.dispatchedOf(actions.permissions.checkAndRequest).length;

  expect(countQuestions()).toBe(0);
  await dispatch(actions.app.setLaunched(true));
  expect(countQuestions()).toBe(1);
  // The app asks about notifications at each return to it.
  await dispatch(actions.app.setInDialogSetup(true));
  await dispatch(actions.app.setInDialogSetup(false));
  expect(countQuestions()).toBe(1);

  await dispatch(actions.user.updateUserSettings({ useTreadmill: true }));
  await dispatch(actions.user.updateUserSettings({ useTreadmill: false }));
  expect(countQuestions()).toBe(2);
  await open(false);
  await open(true);
  expect(countQuestions()).toBe(3);
  await open(false);
  await dispatch(actions.permissions.setPermissionStatus('location', 'granted'));
  await open(true);
  expect(countQuestions()).toBe(3);
});
