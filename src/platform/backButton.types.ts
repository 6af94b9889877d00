export interface BackButton {
  /**
   * The handler that was added last is asked first. If it returns true, the press is used up. If it returns false, the
   * next handler is asked; when all have returned false, the app goes back one screen as usual.
   *
   * Handlers of sheets and dialogs (`isOverScreens`) are asked before those of screens, even if a screen below an open
   * dialog adds its handler later.
   */
  onPress(handler: () => boolean, isOverScreens?: boolean): () => void;
  /** A browser also has a "forward" button. From now on it only leads to addresses for which `canOpen` returns true. */
  limitForward(canOpen: (address: string) => boolean): void;
}
