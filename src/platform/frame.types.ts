interface Size {
  width: number;
  height: number;
}

/** The part of the display that the app draws in, the whole display, and its system bars, in layout points. */
export interface Frame {
  window: Size;
  screen: Size;
  /** 0 where the platform reports none. */
  statusBarHeight: number;
  /** Android's own buttons, or its line for gestures. The app draws beneath them. 0 on all other platforms. */
  navigationBarHeight: number;
}
