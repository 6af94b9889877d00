export interface Links {
  /** Whether some application, or this browser, opens such an address. */
  canOpen(url: string): Promise<boolean>;
  /** Resolves when the system has taken the address. */
  open(url: string): Promise<void>;
}
