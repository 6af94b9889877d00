import { Accuracy, watchPositionAsync } from 'expo-location';
import { toFix } from './toFix';
import type { WatchPosition } from './watchPosition.types';

export const watchPosition: WatchPosition = (listener) => {
  // If the phone's location is switched off, the person is asked to switch it on when a run begins, not because a map
  // is open.
  const options = {
    accuracy: Accuracy.High,
    timeInterval: 1000,
    // Metres. Without a distance, Android reports a place every 50 metres.
    distanceInterval: 5,
    mayShowUserSettingsDialog: false,
  };
  const watch = watchPositionAsync(options, (position) => listener(toFix(position))).catch(() => undefined);
  return () => void watch.then((subscription) => subscription?.remove());
};
