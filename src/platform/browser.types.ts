/** How the browser around the page looks. Each platform uses the fields that it knows. */
export interface BrowserLook {
  controlsColor: string;
  toolbarColor: string;
  secondaryToolbarColor: string;
  readerMode: boolean;
  collapsesToolbar: boolean;
  showsTitle: boolean;
  defaultShareAction: boolean;
  showsInRecents: boolean;
}

/** A browser that opens inside the app. */
export interface InAppBrowser {
  isAvailable(): Promise<boolean>;
  /** Resolves when the person has closed it. */
  open(url: string, look: BrowserLook): Promise<void>;
  /** Closes it, if it is open. */
  close(): Promise<void>;
}
