import type { ComponentType } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export interface Tilt {
  /** False on a computer, and on a phone without the sensor. */
  isAvailable: () => Promise<boolean>;
  /**
   * Asks for the permission that some browsers want. They only show the question in answer to a press. Resolves to
   * whether the sensor may be used.
   */
  request: () => Promise<boolean>;
  /**
   * Draws nothing. While it is mounted, `pitch` is the angle by which the phone's upper end is raised: 0 when the phone
   * lies flat, half of pi when it stands upright.
   */
  Sensor: ComponentType<{ pitch: SharedValue<number> }>;
}
