export interface Shake {
  /** False on a phone without the sensor, and in every browser. */
  isAvailable: () => Promise<boolean>;
  /** Returns the end of listening. The sensor runs only while somebody listens. */
  onShake: (listener: () => void) => () => void;
}
