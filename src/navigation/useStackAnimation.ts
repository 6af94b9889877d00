import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import type { Routes } from './routes';
import { screenOptions } from './screenOptions';

export interface Entrance {
  screen: Routes;
  animation: NativeStackNavigationOptions['animation'];
}

/** For a stack: how it enters as a whole, by the screen it was opened at. Others let it slide in as usual. */
export function useStackAnimation(entrances: readonly Entrance[]) {
  const navigation = useNavigation();
  const { name, params } = useRoute();
  const screen = params && 'screen' in params ? params.screen : name;
  const { animation } = entrances.find((entrance) => entrance.screen === screen) ?? screenOptions;
  // Before the first paint, while the phone hasn't begun to move the new screen in.
  useLayoutEffect(() => {
    // A tab takes other animations, and doesn't move its stack at all.
    if (navigation.getState()?.type !== 'tab') navigation.setOptions({ animation });
  }, [navigation, animation]);
}
