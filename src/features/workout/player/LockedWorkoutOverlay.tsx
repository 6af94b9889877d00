import { BlurView } from 'expo-blur';
import { useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { selectors } from '@/core/selectors';
import { useOutOfFocus } from '@/hooks/useOutOfFocus';
import { LockedView } from './LockedView';

/** Keeps a pocket from pressing anything in a running workout: what touches the phone while it is taken out, too. */
export function LockedWorkoutOverlay({ displaySize }: { displaySize: number }) {
  const { started, paused } = useSelector(selectors.workouts.getWorkoutStatus);
  const isAway = useOutOfFocus();
  if (Platform.OS === 'android') {
    return <LockedView isArmed={!paused} isAway={isAway} displaySize={displaySize} />;
  }
  return <ReturnBlur isAway={isAway && started && !paused} />;
}

const returnMs = 400;

/** Holds all touches for a moment after the app has come back. */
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
    <Animated.View style={[StyleSheet.absoluteFill, styles.layer, !isAway && fading.away]}>
      <BlurView tint="light" intensity={10} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}
