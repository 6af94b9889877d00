import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { useText } from '@/locales';
import { isSmallScreen } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { Segment, type SegmentBox, type SegmentOption } from './Segment';

/** Two lines of 1 point, and a line of text with 16 points above and below. */
export const SEGMENT_BAR_HEIGHT = 58;

interface SegmentBarProps {
  options: readonly SegmentOption[];
  /** The key of an option. */
  selected?: string;
  onSelected?: (key: string, index: number) => void;
  /**
   * The tabs are as wide as their texts, and the bar scrolls sideways to show the selected one in the middle. Otherwise
   * the tabs share the bar's width equally.
   */
  isOverflowing?: boolean;
}

/** A strip of tabs with a line under the selected one. */
export function SegmentBar({ options, selected, onSelected, isOverflowing = false }: SegmentBarProps) {
  const [{ x, width }, setBox] = useState<SegmentBox>({ x: 0, width: 0 });
  const [bandWidth, setBandWidth] = useState(0);
  const scrollView = useRef<ScrollView>(null);
  const isStill = useReducedMotion();
  const t = useText();
  const isTight = isSmallScreen && options.some(({ label }) => t.dynamic(label).length > longestLabel);
  useEffect(() => {
    const middle = x - bandWidth / 2 + width / 2;
    if (isOverflowing) scrollView.current?.scrollTo({ x: middle, animated: !isStill });
  }, [x, width, bandWidth, isOverflowing, isStill]);

  const segments = (
    <>
      {options.map((option, index) => (
        <Segment
          key={option.label}
          option={option}
          isFocused={option.key === selected}
          onPress={() => onSelected?.(option.key, index)}
          onFocus={setBox}
          style={!isOverflowing && [styles.sharing, isTight && styles.tight]}
        />
      ))}
      <Animated.View style={[underline.line, !isStill && underline.moving, { left: x, width }]} />
    </>
  );
  return (
    <View style={styles.band}>
      {isOverflowing ? (
        <ScrollView
          ref={scrollView}
          onLayout={({ nativeEvent }) => setBandWidth(nativeEvent.layout.width)}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.segments}
          role="tablist"
        >
          {segments}
        </ScrollView>
      ) : (
        <View role="tablist" style={styles.segments}>
          {segments}
        </View>
      )}
    </View>
  );
}

/** Letters that fit into half the width of a small screen. */
const longestLabel = 17;

const underline = css.create({
  line: {
    position: 'absolute',
    bottom: 0,
    height: 2,
    backgroundColor: theme.colors.primary75,
  },
  moving: { transitionProperty: ['left', 'width'], transitionDuration: 300 },
});

const styles = StyleSheet.create({
  band: {
    backgroundColor: theme.colors.grey5,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.colors.grey10,
  },
  segments: { flexDirection: 'row', paddingHorizontal: 12 },
  sharing: { flexGrow: 1, flexShrink: 1, flexBasis: 0, paddingHorizontal: 4 },
  /** Longer words get more of the width. */
  tight: { flexBasis: 'auto' },
});
