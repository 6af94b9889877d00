import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { backButton } from '@/platform/backButton';

/**
 * For sheets and dialogs: the back button calls `onBack` and does nothing else. If a screen has opened the sheet, this
 * only happens while that screen is in front. The sheet may still be open on a tab that the person has left.
 */
export function useBackPress(onBack?: () => void) {
  // Undefined if the sheet or dialog is drawn above all screens.
  const navigation = useContext(NavigationContext);
  const handlePress = useLatestCallback(() => {
    if (navigation?.isFocused() === false) return false;
    onBack?.();
    return true;
  });
  useEffect(() => backButton.onPress(handlePress, true), [handlePress]);
}
