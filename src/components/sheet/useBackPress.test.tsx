// @vitest-environment happy-dom
import { createNavigationContainerRef, NavigationContainer, useFocusEffect } from '@react-navigation/native';
import { act, useCallback } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, it, vi } from 'vitest';
import { backButton, pressBackButton } from '../../../test/phone/backButton';
import { createNativeStackNavigator } from '../../../test/plainNavigators';
import { useBackPress } from './useBackPress';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

const Stack = createNativeStackNavigator();
const closeSheet = vi.fn();
const closeDialog = vi.fn();

/** Like the app's tabs, this screen handles the back button whenever it comes to the front. */
function Learn() {
  useFocusEffect(useCallback(() => backButton.onPress(() => true), []));
  useBackPress(closeSheet);
  return null;
}

function Dialog() {
  useBackPress(closeDialog);
  return null;
}

const Settings = () => null;

it('the back button closes a dialog above all screens first, and a sheet only while its screen is in front', async () => {
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  const root = createRoot(document.createElement('div'));
  const draw = (hasDialog: boolean) =>
    act(async () =>
      root.render(
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="Learn" component={Learn} />
            <Stack.Screen name="Settings" component={Settings} />
          </Stack.Navigator>
          {hasDialog && <Dialog />}
        </NavigationContainer>,
      ),
    );
  const press = () => {
    vi.clearAllMocks();
    const isUsedUp = pressBackButton();
    return { isUsedUp, sheet: closeSheet.mock.calls.length, dialog: closeDialog.mock.calls.length };
  };

  await draw(false);
  expect(press()).toEqual({ isUsedUp: true, sheet: 1, dialog: 0 });
  await act(async () => navigation.navigate('Settings'));
  expect(press()).toEqual({ isUsedUp: false, sheet: 0, dialog: 0 });
  await act(async () => navigation.goBack());
  expect(press()).toEqual({ isUsedUp: true, sheet: 1, dialog: 0 });

  await draw(true);
  expect(press()).toEqual({ isUsedUp: true, sheet: 0, dialog: 1 });
  await act(async () => navigation.navigate('Settings'));
  await act(async () => navigation.goBack());
  expect(press()).toEqual({ isUsedUp: true, sheet: 0, dialog: 1 });
  await act(async () => root.unmount());
});
