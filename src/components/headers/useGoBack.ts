import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

/** Leaves the screen that the header stands on. While that moves out of sight, a further press does nothing. */
export function useGoBack() {
  const navigation = useContext(NavigationContext);
  return useCallback(() => {
    if (navigation?.isFocused() && navigation.canGoBack()) navigation.goBack();
  }, [navigation]);
}
