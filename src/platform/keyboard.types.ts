export interface KeyboardWatch {
  /** Tells the height that the on-screen keyboard takes, in layout points; 0 when it has gone. */
  onHeightChange(listener: (height: number) => void): () => void;
}
