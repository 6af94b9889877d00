import { memo, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { PressableVibration } from '@/components/buttons/pressables';
import { spaceKey } from '@/components/controls/spaceKey';
import { Text } from '@/components/text/Text';
import { useText } from '@/locales';
import { width } from '@/theme/screen';
import { effectElevationSubtle, theme } from '@/theme/theme';

interface SlidingSelectorProps {
  /** Three names. */
  options: readonly string[];
  /** Index of the chosen one. */
  selected: number;
  onSelect: (index: number) => void;
  /** Stands before a name to make the key of its text: "units:" makes "units:week". */
  translationPrefix: string;
  style?: StyleProp<ViewStyle>;
}

/** Three choices in one track, as wide as the window, and a thumb that slides to the chosen one. */
export const SlidingSelector = memo(function SlidingSelector({
  options,
  selected,
  onSelect,
  translationPrefix,
  style,
}: SlidingSelectorProps) {
  const t = useText();
  const slot = (width - 2 * MARGIN) / options.length - 4;
  const left = useSharedValue(selected);

  useEffect(() => {
    const target = selected * (slot + GAP) + (selected + 1) * GAP;
    left.value = withSpring(target, { mass: 1, stiffness: 100, damping: 13 });
  }, [selected, slot, left]);

  const place = useAnimatedStyle(() => ({ transform: [{ translateX: left.value }] }));

  return (
    <View role="radiogroup" style={[styles.track, style]}>
      <Divider at="33%" hiddenAt={slot + 34} shownAt={2 * slot + 8} thumb={left} />
      <Divider at="66%" hiddenAt={slot} shownAt={0} thumb={left} />
      <Animated.View style={[styles.thumb, { width: slot }, place]} />
      {options.map((option, index) => {
        const label = t.dynamic(translationPrefix + option);
        return (
          <PressableVibration
            {...spaceKey}
            key={option}
            role="radio"
            aria-label={label}
            aria-checked={index === selected}
            testID={`button_slidingSelector_${option}`}
            onPress={() => onSelect(index)}
            style={styles.option}
          >
            <Text type="text_S_Em" colorKey="grey75" center numberOfLines={1} style={styles.label}>
              {label}
            </Text>
          </PressableVibration>
        );
      })}
    </View>
  );
});

interface DividerProps {
  at: `${number}%`;
  /** Places of the thumb's left edge. */
  hiddenAt: number;
  shownAt: number;
  thumb: SharedValue<number>;
}

/** Stands between two options that are not chosen. */
function Divider({ at, hiddenAt, shownAt, thumb }: DividerProps) {
  const fading = useAnimatedStyle(() => {
    const share = (thumb.value - hiddenAt) / (shownAt - hiddenAt);
    return { opacity: Math.min(Math.max(share, 0), 1) };
  });
  return <Animated.View style={[styles.divider, { left: at }, fading]} />;
}

const MARGIN = 16;
const GAP = 2;

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    marginHorizontal: MARGIN,
    marginTop: 16,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: theme.colors.grey10,
  },
  thumb: {
    ...effectElevationSubtle,
    position: 'absolute',
    top: GAP,
    left: 0,
    height: 30,
    borderRadius: 8,
    backgroundColor: theme.colors.grey0,
  },
  divider: {
    position: 'absolute',
    top: 9,
    width: 1,
    height: 16,
    backgroundColor: theme.colors.grey50,
  },
  option: { flex: 1, zIndex: 1, paddingHorizontal: 6 },
  label: { pointerEvents: 'none' },
});
