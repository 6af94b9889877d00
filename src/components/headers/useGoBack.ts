import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

/** Leaves the screen that the header belongs to. A second press, while that screen slides away, does nothing. */
export function useGoBack() {
  const navigation = useContext(NavigationContext);
  return useCallback(() => {
    if (navigation?.isFocused() && navigation.canGoBack()) navigation.goBack();
  }, [navigation]);
}
