import { type ComponentProps, type Ref, useImperativeHandle } from 'react';
import type { ScrollView } from 'react-native';
import Animated, { type SharedValue, useAnimatedRef, useScrollOffset } from 'react-native-reanimated';

export interface OffsetScrollViewProps extends Omit<ComponentProps<typeof Animated.ScrollView>, 'ref'> {
  ref?: Ref<ScrollView>;
  /** Follows the vertical offset on the UI thread, without waiting for the JavaScript thread. */
  scrollValue?: SharedValue<number>;
}

export function OffsetScrollView({ scrollValue, ref, ...props }: OffsetScrollViewProps) {
  const scrollView = useAnimatedRef<ScrollView>();
  useScrollOffset(scrollValue ? scrollView : null, scrollValue);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => scrollView.current, [scrollView]);
  return <Animated.ScrollView {...props} ref={scrollView} scrollEventThrottle={16} />;
}
