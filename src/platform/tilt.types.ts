import type { ComponentType } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export interface Tilt {
  /** False on a computer, and on a phone without the sensor. */
  isAvailable: () => Promise<boolean>;
  /** Some browsers ask before they show the tilt, and only in a press. Resolves to whether it can be had. */
  request: () => Promise<boolean>;
  /**
   * Draws nothing. While it is there, `pitch` follows how far the upper end of the phone is raised: 0 when the phone
   * lies on its back, half of pi when it stands.
   */
  Sensor: ComponentType<{ pitch: SharedValue<number> }>;
}
