import { useEffect, useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { findPlacement, type Placement } from './findPlacement';

/**
 * How the phone leans. Whenever the screen comes back to the front, the phone counts as wrongly placed until the sensor
 * reports.
 */
export function usePlacement(isInFront: boolean) {
  const pitch = useSharedValue(0);
  const [placement, setPlacement] = useState<Placement>('below');
  // The sensor reports many times a second, but the screen is only drawn again when the placement changes.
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
