import { type ReactNode, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { useLatestCallback } from '@/hooks/useLatestCallback';

interface PageProps {
  index: number;
  currentIndex: number;
  style?: StyleProp<ViewStyle>;
  /** Called with the height of the current page: once it is current, and whenever its height changes. */
  onFocus: (height: number) => void;
  children: ReactNode;
}

/** One page of a `PaginatedContainer`. The current one can be seen; the others wait beyond the left and right edge. */
export function Page({ index, currentIndex, style, onFocus, children }: PageProps) {
  const [height, setHeight] = useState(0);
  const isMoving = usePair(currentIndex).includes(index);
  const isCurrent = index === currentIndex;
  const isStill = useReducedMotion();

  const reportHeight = useLatestCallback(onFocus);
  useEffect(() => {
    if (isCurrent) reportHeight(height);
  }, [isCurrent, height, reportHeight]);

  return (
    <Animated.View
      aria-hidden={!isCurrent}
      style={[
        styles.page,
        isMoving && !isStill && (isCurrent ? styles.arriving : styles.leaving),
        !isCurrent && outOfReach,
        { transform: [{ translateX: `${Math.sign(index - currentIndex) * 100}%` }] },
        style,
      ]}
      onLayout={({ nativeEvent }) => {
        if (nativeEvent.layout.height > 0) setHeight(nativeEvent.layout.height);
      }}
    >
      {children}
    </Animated.View>
  );
}

/** The value and the one before it. */
function usePair<Value>(value: Value): [Value, Value] {
  const [pair, setPair] = useState<[Value, Value]>([value, value]);
  if (pair[0] !== value) setPair([value, pair[0]]);
  return pair;
}

const styles = css.create({
  page: { position: 'absolute', width: '100%', overflow: 'hidden' },
  // Only the movement takes time. The page itself can be used at once, so a field on it can take the focus.
  arriving: { transitionProperty: 'transform', transitionDuration: 250 },
  leaving: { transitionProperty: 'all', transitionDuration: 250 },
});

/** In a browser, the keyboard would reach the controls of pages beyond the edge. Phones ignore `visibility`. */
const hidden = { pointerEvents: 'none', visibility: 'hidden' } as const;
const outOfReach: ViewStyle = hidden;
