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

/** Three choices in one track, as wide as its parent, and a thumb that slides to the chosen one. */
export const SlidingSelector = memo(function SlidingSelector({
  options,
  selected,
  onSelect,
  translationPrefix,
  style,
}: SlidingSelectorProps) {
  const t = useText();
  /** The index of the option that the thumb lies on, or is passing. */
  const place = useSharedValue(0);

  useEffect(() => {
    place.value = withSpring(selected, { mass: 1, stiffness: 100, damping: 13 });
  }, [selected, place]);

  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: `${place.value * 100}%` }] }));

  return (
    <View role="radiogroup" style={[styles.track, style]}>
      <Divider at="33%" hiddenAt={1.25} shownAt={2} thumb={place} />
      <Divider at="66%" hiddenAt={1} shownAt={0} thumb={place} />
      <Animated.View style={[styles.slot, { width: `${100 / options.length}%` }, sliding]}>
        <View style={styles.thumb} />
      </Animated.View>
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
  /** The places of the thumb at which the line is hidden, and at which it is fully shown. */
  hiddenAt: number;
  shownAt: number;
  thumb: SharedValue<number>;
}

/** The line between two options. It fades out when the thumb comes to one of them. */
function Divider({ at, hiddenAt, shownAt, thumb }: DividerProps) {
  const fading = useAnimatedStyle(() => {
    const share = (thumb.value - hiddenAt) / (shownAt - hiddenAt);
    return { opacity: Math.min(Math.max(share, 0), 1) };
  });
  return <Animated.View style={[styles.divider, { left: at }, fading]} />;
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    marginHorizontal: 16,
    marginTop: 16,
    borderRadius: 8,
    backgroundColor: theme.colors.grey10,
  },
  slot: { position: 'absolute', top: 2, left: 0, paddingHorizontal: 2 },
  thumb: {
    ...effectElevationSubtle,
    height: 30,
    borderRadius: 8,
    backgroundColor: theme.colors.foreground,
  },
  divider: {
    position: 'absolute',
    top: 9,
    width: 1,
    height: 16,
    backgroundColor: theme.colors.grey50,
  },
  /** Higher than the track, so that a thumb hits it easily. */
  option: { flex: 1, zIndex: 1, paddingHorizontal: 6, paddingVertical: 13, marginVertical: -5 },
  label: { pointerEvents: 'none' },
});
