export interface KeyboardWatch {
  /**
   * Tells how much of the window's end the on-screen keyboard takes, in layout points; 0 when it has gone. One that
   * is open already is told of at once.
   */
  onHeightChange(listener: (height: number) => void): () => void;
}
