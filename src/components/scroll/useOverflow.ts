import { useEffect, useMemo, useRef, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { calculateTotalVerticalPadding } from '@/theme/layoutStyles';

/**
 * Whether the content is higher than the view in which it scrolls. If it isn't, the view should not scroll at all. True
 * until both have been measured.
 */
export function useOverflow(contentContainerStyle?: StyleProp<ViewStyle>) {
  const [overflows, setOverflows] = useState(true);
  const heights = useRef({ view: 0, content: 0 });
  const padding = useMemo(
    () => calculateTotalVerticalPadding(StyleSheet.flatten(contentContainerStyle)),
    [contentContainerStyle],
  );

  const { measure, onViewLayout } = useMemo(() => {
    const measure = (measured: { view?: number; content?: number } = {}) => {
      heights.current = { ...heights.current, ...measured };
      const { view, content } = heights.current;
      if (view > 0) setOverflows(content + padding > view);
    };
    const onViewLayout = ({ nativeEvent }: LayoutChangeEvent) => measure({ view: nativeEvent.layout.height });
    return { measure, onViewLayout };
  }, [padding]);

  useEffect(measure, [measure]);

  return { overflows, onViewLayout, onContentHeight: (content: number) => measure({ content }) };
}
