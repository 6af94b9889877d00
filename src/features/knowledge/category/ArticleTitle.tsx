import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { Text } from '@/components';
import { isSmallScreen } from '@/theme/screen';
import { theme } from '@/theme/theme';

interface ArticleTitleProps {
  title: string;
  /** Of the bar that underlines it. */
  color?: string;
}

export function ArticleTitle({ title, color = theme.colors.primary75 }: ArticleTitleProps) {
  const offset = useSharedValue(20);
  useEffect(() => {
    offset.value = withDelay(200, withSpring(0, { mass: 1, stiffness: 300, damping: 20 }));
  }, [offset]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  if (!title) return null;
  return (
    <View style={styles.place}>
      <Animated.View style={[styles.bar, { backgroundColor: color }, slide]} />
      {/* On two lines the bar would underline more than the title. */}
      <Text type={isSmallScreen ? 'title_M' : 'title_L'} role="heading" aria-level={1}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-start', margin: 16 },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 16 },
});
