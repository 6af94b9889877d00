import { type ReactNode, useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface ExpandingContainerProps {
  expanded: boolean;
  /** Milliseconds. */
  duration?: number;
  children?: ReactNode;
}

/** Opens and closes its children by their own height. They stay mounted while it is closed. */
export function ExpandingContainer({ expanded, duration = 250, children }: ExpandingContainerProps) {
  const openness = useSharedValue(expanded ? 1 : 0);
  const contentHeight = useSharedValue(0);
  // Once the container is closed, its children are hidden, so that neither the keyboard nor a screen reader reaches
  // them.
  const [isShown, setIsShown] = useState(expanded);
  if (expanded && !isShown) setIsShown(true);

  useEffect(() => {
    openness.value = withTiming(expanded ? 1 : 0, { duration }, (hasFinished) => {
      if (hasFinished && !expanded) scheduleOnRN(setIsShown, false);
    });
  }, [expanded, duration, openness]);

  const height = useAnimatedStyle(() => ({
    height: openness.value === 1 ? 'auto' : contentHeight.value * openness.value,
  }));

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height > 0) contentHeight.value = nativeEvent.layout.height;
  };

  return (
    <Animated.View style={[styles.window, height]}>
      <View style={!isShown && styles.hidden} onLayout={measure}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  hidden: { display: 'none' },
});
