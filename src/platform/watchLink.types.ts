/** What the watch's module reports, by the name of the event. */
export interface WatchReports {
  paired: boolean;
  /** The watch app has been installed or removed. */
  installed: boolean;
  /** The watch app has begun or ceased to take messages. */
  reachable: boolean;
  message: unknown;
  /**
   * Records from the watch, the oldest first. Those that came before anybody listened are passed on to the first
   * listener.
   */
  userInfo: readonly unknown[];
  /** Files from the watch, passed on in the same way. */
  files: readonly { url: string; metadata: { event: string; uuid: string } }[];
}

/** The way to the app on the watch. */
export interface WatchLink {
  isPaired: () => Promise<boolean>;
  isInstalled: () => Promise<boolean>;
  isReachable: () => Promise<boolean>;
  /** The watch gets the newest context as soon as it can be reached; older ones are dropped. */
  setApplicationContext: (context: { payload: string }) => Promise<unknown>;
  onReport: <Name extends keyof WatchReports>(
    name: Name,
    listener: (report: WatchReports[Name]) => void,
  ) => () => void;
  /** The text of a file that the watch has sent. */
  readFile: (url: string) => Promise<string>;
}
