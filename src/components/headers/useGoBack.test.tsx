// @vitest-environment happy-dom
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, it, vi } from 'vitest';
import { createNativeStackNavigator } from '../../../test/plainNavigators';
import { useGoBack } from './useGoBack';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

it('goes back one screen at a double press, and stays on the first screen', async () => {
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  const handlers: Record<string, () => void> = {};
  const screen = (name: string) => () => {
    handlers[name] = useGoBack();
    return null;
  };
  const Stack = createNativeStackNavigator();
  const names = ['Plan', 'Workout', 'Exercise'];
  const screens = names.map((name) => ({ name, component: screen(name) }));
  const root = createRoot(document.createElement('div'));
  await act(async () =>
    root.render(
      <NavigationContainer
        ref={navigation}
        initialState={{ index: 2, routes: names.map((name) => ({ name })) }}
      >
        <Stack.Navigator>
          {screens.map((props) => (
            <Stack.Screen key={props.name} {...props} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );
  const press = (name: string) => act(async () => handlers[name]?.());

  const leaveExercise = handlers.Exercise;
  await press('Exercise');
  await act(async () => leaveExercise?.());
  expect(navigation.getCurrentRoute()?.name).toBe('Workout');
  await press('Workout');
  await press('Plan');
  expect(navigation.getCurrentRoute()?.name).toBe('Plan');
  await act(async () => root.unmount());
});
