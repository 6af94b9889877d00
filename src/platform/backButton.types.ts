export interface BackButton {
  /**
   * The handler asked last answers first. True: the press is dealt with and nothing else happens; false: the
   * next handler is asked, and after the last one the system goes back as usual.
   */
  onPress(handler: () => boolean): () => void;
  /** A browser also has a button that leads forward again: from now on only to these addresses. */
  limitForward(canOpen: (address: string) => boolean): void;
}
