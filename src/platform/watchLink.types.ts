/** What the link reports, by the name of the report. */
export interface WatchReports {
  paired: boolean;
  /** The watch app has been installed or removed. */
  installed: boolean;
  /** The watch app has begun or ceased to take messages. */
  reachable: boolean;
  message: unknown;
  /** Records, oldest first. What came before anybody listened is reported to the first who does. */
  userInfo: readonly unknown[];
  /** Files, in the same way. */
  files: readonly { url: string; metadata: { event: string; uuid: string } }[];
}

/** The way to the app on the watch. */
export interface WatchLink {
  isPaired: () => Promise<boolean>;
  isInstalled: () => Promise<boolean>;
  isReachable: () => Promise<boolean>;
  /** The watch gets the latest context whenever it can, and never an earlier one. */
  setApplicationContext: (context: { payload: string }) => Promise<unknown>;
  onReport: <Name extends keyof WatchReports>(
    name: Name,
    listener: (report: WatchReports[Name]) => void,
  ) => () => void;
  /** The text of a file that the watch has sent. */
  readFile: (url: string) => Promise<string>;
}
