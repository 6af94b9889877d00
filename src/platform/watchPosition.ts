import { Accuracy, watchPositionAsync } from 'expo-location';
import { toFix } from './toFix';
import type { WatchPosition } from './watchPosition.types';

export const watchPosition: WatchPosition = (listener) => {
  const watch = watchPositionAsync({ accuracy: Accuracy.High, timeInterval: 1000 }, (position) =>
    listener(toFix(position)),
  ).catch(() => undefined);
  return () => void watch.then((subscription) => subscription?.remove());
};
