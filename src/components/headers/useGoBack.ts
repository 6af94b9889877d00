import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

/** Leaves the screen that the header stands on. */
export function useGoBack() {
  const navigation = useContext(NavigationContext);
  return useCallback(() => {
    if (navigation?.canGoBack()) navigation.goBack();
  }, [navigation]);
}
