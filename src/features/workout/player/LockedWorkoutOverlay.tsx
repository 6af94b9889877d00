import { BlurView } from 'expo-blur';
import { useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { selectors } from '@/core/selectors';
import { useOutOfFocus } from '@/hooks/useOutOfFocus';
import { LockedView } from './LockedView';

/**
 * Keeps the pocket, and the hand that takes the phone out of it, from pressing anything in a running workout. On
 * Android, touches go through the phone's own lock screen to the app below it.
 */
export function LockedWorkoutOverlay({ displaySize }: { displaySize: number }) {
  const { started, paused } = useSelector(selectors.workouts.getWorkoutStatus);
  const isOver = useSelector(selectors.workouts.isWorkoutEnded);
  const isAway = useOutOfFocus();
  if (Platform.OS === 'android') {
    return !isOver && <LockedView isArmed={!paused} isAway={isAway} displaySize={displaySize} />;
  }
  return <ReturnBlur isAway={isAway && started && !paused && !isOver} />;
}

const returnMs = 400;

/** Keeps all touches from the workout until a moment after the return. */
function ReturnBlur({ isAway }: { isAway: boolean }) {
  const [isHolding, setIsHolding] = useState(false);
  if (isAway && !isHolding) setIsHolding(true);
  useEffect(() => {
    if (isAway || !isHolding) return;
    const timer = setTimeout(() => setIsHolding(false), returnMs);
    return () => clearTimeout(timer);
  }, [isAway, isHolding]);
  if (!isHolding) return null;
  return (
    <Animated.View testID="returnBlur" style={[styles.layer, !isAway && fading.out]}>
      <BlurView tint="light" intensity={10} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const fading = css.create({
  out: {
    animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
    animationDelay: returnMs / 2,
    animationDuration: returnMs / 2,
    animationFillMode: 'both',
  },
});

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 3 },
});
