import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Android's screen reader doesn't notice that another screen has come to the front. So this says its title, once each
 * time. The other systems do that by themselves.
 */
export const useSpokenTitle: (title?: string) => void = Platform.OS === 'android' ? useTitle : () => {};

function useTitle(title?: string) {
  const isInFront = useIsFocused();
  const isSaid = useRef(false);
  useEffect(() => {
    if (!isInFront) isSaid.current = false;
    else if (title && !isSaid.current) {
      isSaid.current = true;
      AccessibilityInfo.announceForAccessibility(title);
    }
  }, [isInFront, title]);
}
