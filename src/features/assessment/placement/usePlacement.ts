import { useEffect, useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { findPlacement, type Placement } from './findPlacement';

/** How the phone stands. Each time that the screen comes to the front it begins anew, wrongly placed. */
export function usePlacement(isInFront: boolean) {
  const pitch = useSharedValue(0);
  const [placement, setPlacement] = useState<Placement>('below');
  // The sensor reports many times a second, and the screen hears of the changes alone.
  useAnimatedReaction(
    () => findPlacement(pitch.value),
    (now, before) => {
      if (now !== before) scheduleOnRN(setPlacement, now);
    },
  );
  useEffect(() => {
    if (!isInFront) pitch.value = 0;
  }, [isInFront, pitch]);
  return { pitch, placement };
}
