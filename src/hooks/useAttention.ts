import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type Text } from 'react-native';
import { ARRIVAL } from './arrival';
import type { UseAttention } from './useAttention.types';

export const useAttention: UseAttention = (isWanted) => {
  const text = useRef<Text>(null);
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => {
      if (text.current) AccessibilityInfo.sendAccessibilityEvent(text.current, 'focus');
    }, ARRIVAL);
    return () => clearTimeout(timer);
  }, [isWanted]);
  return text;
};
