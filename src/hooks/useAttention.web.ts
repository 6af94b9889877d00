import { useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { ARRIVAL } from './arrival';
import type { UseAttention } from './useAttention.types';

export const useAttention: UseAttention = (isWanted) => {
  const text = useRef<Text>(null);
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => {
      const element: unknown = text.current;
      if (!(element instanceof HTMLElement)) return;
      element.tabIndex = -1;
      element.style.outline = 'none';
      element.focus({ preventScroll: true });
    }, ARRIVAL);
    return () => clearTimeout(timer);
  }, [isWanted]);
  return text;
};
