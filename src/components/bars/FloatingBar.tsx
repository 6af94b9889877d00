import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useBottomBar } from '@/components/footers/useBottomBar';
import { outOfReach } from '@/components/scroll/outOfReach';
import { springAnimationSnappy } from '@/constants/springs';
import { effectElevationSubtle, theme } from '@/theme/theme';
import { addAlpha } from '@/utils/colors';

interface FloatingBarProps {
  isShown?: boolean;
  /** A dark `ActionBar`. */
  children: ReactNode;
}

/**
 * Buttons that float over the lower end of a page, which fades out towards them. The page needs a padding of
 * `FLOATING_BAR_ROOM` there, or they would cover its last rows.
 */
export function FloatingBar({ isShown = true, children }: FloatingBarProps) {
  const opacity = useSharedValue(isShown ? 1 : 0);
  useEffect(() => {
    opacity.value = withSpring(isShown ? 1 : 0, springAnimationSnappy);
  }, [isShown, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <>
      <Animated.View style={[styles.ground, styles.untouchable, fade]}>
        <LinearGradient colors={ground} locations={[0, fadeEnd]} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View {...(!isShown && outOfReach)} style={[styles.bar, !isShown && styles.untouchable, fade]}>
        {isShown && <Room />}
        {children}
      </Animated.View>
    </>
  );
}

/** Keeps alerts off the buttons for as long as they are shown. */
const Room = () => <View onLayout={useBottomBar(theme.footer)} style={StyleSheet.absoluteFill} />;

export const FLOATING_BAR_ROOM = theme.footer + 80;
/** Eight points above the buttons: an alert reaches down to there, and no text should be seen below it. */
const fadeEnd = 24 / FLOATING_BAR_ROOM;

const { grey100, nbackground } = theme.colors;
const ground = [addAlpha(nbackground, 0), nbackground] as const;

const styles = StyleSheet.create({
  ground: { position: 'absolute', left: 0, right: 0, bottom: 0, height: FLOATING_BAR_ROOM },
  bar: {
    ...effectElevationSubtle,
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: theme.footer,
    borderRadius: 12,
    backgroundColor: grey100,
  },
  untouchable: { pointerEvents: 'none' },
});
