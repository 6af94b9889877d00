import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ColorKey, theme } from '@/theme/theme';

export const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_right',
};

/** For screens that slide up. They have their own button to be closed, and can't be swiped away. */
export const verticalScreenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_bottom',
  gestureEnabled: false,
};

/** The options of a stack whose screens have this background colour. */
export const useScreenOptions = (
  color?: ColorKey,
  extra: NativeStackNavigationOptions = {},
): NativeStackNavigationOptions => ({
  ...screenOptions,
  ...(color && { contentStyle: { backgroundColor: theme.colors[color] } }),
  ...extra,
});
