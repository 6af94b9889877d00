import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { backButton } from '@/platform/backButton';

/**
 * For sheets and dialogs: the back button calls `onBack` and does nothing else. One that a screen has opened gets the
 * press only while that screen is in front: it may still be open on a tab that the person has left.
 */
export function useBackPress(onBack?: () => void) {
  // Undefined for what is drawn above all screens.
  const navigation = useContext(NavigationContext);
  const handlePress = useLatestCallback(() => {
    if (navigation?.isFocused() === false) return false;
    onBack?.();
    return true;
  });
  useEffect(() => backButton.onPress(handlePress, true), [handlePress]);
}
