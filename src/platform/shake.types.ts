export interface Shake {
  /** Returns the end of listening. The sensor runs only while somebody listens. */
  onShake: (listener: () => void) => () => void;
}
