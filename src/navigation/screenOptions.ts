import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ColorKey, theme } from '@/theme/theme';

export const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_right',
};

/** For screens that slide up and have a way of their own to be closed. */
export const verticalScreenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_bottom',
  gestureEnabled: false,
};

/** The options of a stack whose screens lie on a colour of the theme. */
export const useScreenOptions = (
  color?: ColorKey,
  extra: NativeStackNavigationOptions = {},
): NativeStackNavigationOptions => ({
  ...screenOptions,
  ...(color && { contentStyle: { backgroundColor: theme.colors[color] } }),
  ...extra,
});
