import { Accuracy, watchPositionAsync } from 'expo-location';
import { toFix } from './toFix';
import type { WatchPosition } from './watchPosition.types';

export const watchPosition: WatchPosition = (listener) => {
  // Whoever has switched the phone's location off is asked when a run begins, not by its map.
  const options = { accuracy: Accuracy.High, timeInterval: 1000, mayShowUserSettingsDialog: false };
  const watch = watchPositionAsync(options, (position) => listener(toFix(position))).catch(() => undefined);
  return () => void watch.then((subscription) => subscription?.remove());
};
