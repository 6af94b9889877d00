export interface KeyboardWatch {
  /**
   * Calls the listener with the height in layout points that the on-screen keyboard covers, and with 0 when it has
   * closed. If a keyboard is open now, the listener is called at once.
   */
  onHeightChange(listener: (height: number) => void): () => void;
}
