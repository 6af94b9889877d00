import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import type { Routes } from './routes';
import { screenOptions } from './screenOptions';

export interface Entrance {
  screen: Routes;
  animation: NativeStackNavigationOptions['animation'];
}

/**
 * For a stack: how it slides in depends on the screen that it is opened at. If that isn't in `entrances`, it comes from
 * the right, as usual.
 */
export function useStackAnimation(entrances: readonly Entrance[]) {
  const navigation = useNavigation();
  const { name, params } = useRoute();
  const screen = params && 'screen' in params ? params.screen : name;
  const { animation } = entrances.find((entrance) => entrance.screen === screen) ?? screenOptions;
  // Set before the first drawing, because the phone begins to move the new screen in right after it.
  useLayoutEffect(() => {
    // A stack inside a tab doesn't move, and the tabs take other animations.
    if (navigation.getState()?.type !== 'tab') navigation.setOptions({ animation });
  }, [navigation, animation]);
}
