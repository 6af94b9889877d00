import { type ComponentProps, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { ActionBar, ActionBarTypes, useBottomBar } from '@/components';
import { outOfReach } from '@/components/scroll/outOfReach';
import { springAnimationSnappy } from '@/constants/springs';
import { effectElevationSubtle, theme } from '@/theme/theme';

interface FloatingActionBarProps extends Pick<ComponentProps<typeof ActionBar>, 'options' | 'onSelected'> {
  isShown?: boolean;
}

/**
 * Buttons that float over the lower end of a page. The page needs a padding of `FLOATING_BAR_ROOM` there, or they would
 * cover its last rows.
 */
export function FloatingActionBar({ options, onSelected, isShown = true }: FloatingActionBarProps) {
  const opacity = useSharedValue(isShown ? 1 : 0);
  useEffect(() => {
    opacity.value = withSpring(isShown ? 1 : 0, springAnimationSnappy);
  }, [isShown, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View {...(!isShown && outOfReach)} style={[styles.place, !isShown && styles.untouchable, fade]}>
      {isShown && <Room />}
      <ActionBar type={ActionBarTypes.DARK} options={options} onSelected={onSelected} />
    </Animated.View>
  );
}

/** Keeps alerts off the buttons for as long as they are shown. */
const Room = () => <View onLayout={useBottomBar(theme.footer)} style={StyleSheet.absoluteFill} />;

export const FLOATING_BAR_ROOM = theme.footer + 80;

const styles = StyleSheet.create({
  place: {
    ...effectElevationSubtle,
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: theme.footer,
    borderRadius: 12,
    backgroundColor: theme.colors.grey100,
  },
  untouchable: { pointerEvents: 'none' },
});
