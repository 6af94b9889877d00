import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { Icon, IconTapAndHold, Text } from '@/components';
import { useText } from '@/locales';
import { vibrate } from '@/platform/haptics';
import { effectElevationSubtle, theme } from '@/theme/theme';

export interface LongTapToastHandle {
  open: () => void;
}

const restMs = 3000;
/** How far above its place the hint waits, out of sight. */
const hiddenAt = -187;

/** Tells people who only press an exercise that it has to be held. */
export function LongTapToast({ ref }: { ref: Ref<LongTapToastHandle> }) {
  const t = useText('workoutsView');
  const [isShown, setIsShown] = useState(false);
  const isStill = useReducedMotion();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  useImperativeHandle(ref, () => ({
    open() {
      vibrate('notificationError');
      // Browsers read out an alert by themselves. On a phone, the screen reader has to be told.
      AccessibilityInfo.announceForAccessibility(t('tapAndHold'));
      setIsShown(true);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setIsShown(false), restMs);
    },
  }));

  return (
    <Animated.View
      role="alert"
      aria-hidden={!isShown}
      style={[styles.hint, !isStill && movements.sliding, !isShown && styles.away]}
    >
      <Animated.View style={isShown && !isStill && movements.pressing}>
        <Icon icon={IconTapAndHold} color="grey0" />
      </Animated.View>
      <Text colorKey="grey0" style={styles.text}>
        {t('tapAndHold')}
      </Text>
    </Animated.View>
  );
}

const movements = css.create({
  sliding: { transitionProperty: ['transform', 'opacity'], transitionDuration: 300 },
  pressing: {
    // The hand taps, holds for two seconds, and lets go.
    animationName: {
      '0%, 17%, 100%': { transform: [{ scale: 1 }] },
      '23%, 90%': { transform: [{ scale: 0.7 }] },
    },
    animationDuration: restMs,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  },
});

const styles = StyleSheet.create({
  hint: {
    ...effectElevationSubtle,
    position: 'absolute',
    top: 52,
    left: 16,
    right: 16,
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 12,
    opacity: 1,
    transform: [{ translateY: 0 }],
    backgroundColor: theme.colors.grey100,
    pointerEvents: 'none',
  },
  away: { opacity: 0, transform: [{ translateY: hiddenAt }] },
  text: { flex: 1 },
});
