import { DeviceMotion } from 'expo-sensors';
import { SensorType, useAnimatedReaction, useAnimatedSensor } from 'react-native-reanimated';
import type { Tilt } from './tilt.types';

export const tilt: Tilt = {
  isAvailable: () => DeviceMotion.isAvailableAsync(),
  request: async () => true,

  Sensor({ pitch }) {
    const { sensor } = useAnimatedSensor(SensorType.ROTATION, { adjustToInterfaceOrientation: false });
    useAnimatedReaction(
      () => sensor.value.pitch,
      (measured) => {
        pitch.value = measured;
      },
    );
    return null;
  },
};
