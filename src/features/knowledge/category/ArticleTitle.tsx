import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { Text } from '@/components';
import { useSpokenTitle } from '@/components/headers/useSpokenTitle';
import { width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { typefaces } from '@/theme/typefaces';

interface ArticleTitleProps {
  title: string;
  /** The colour of the bar that underlines the title. */
  color?: string;
}

export function ArticleTitle({ title, color = theme.colors.primary75 }: ArticleTitleProps) {
  const offset = useSharedValue(20);
  useSpokenTitle(title);
  useEffect(() => {
    offset.value = withDelay(200, withSpring(0, { mass: 1, stiffness: 300, damping: 20 }));
  }, [offset]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  if (!title) return null;
  return (
    <View style={styles.place}>
      <Animated.View style={[styles.bar, { backgroundColor: color }, slide]} />
      <Text type={findType(title)} role="heading" aria-level={1}>
        {title}
      </Text>
    </View>
  );
}

/** The largest type in which the title fits on one line, because the bar can't underline two. */
const findType = (title: string) =>
  titleTypes.find((type) => title.length * typefaces[type].fontSize * letterWidth < width - 32) ??
  'text_L_Em';

const titleTypes = ['title_L', 'title_M', 'title_S'] as const;
/** The width of a bold letter, as a share of the font size. */
const letterWidth = 0.52;

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-start', margin: 16 },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 16 },
});
