export interface DeviceLocale {
  /** The preferred languages in order, the first one first: "en-US", "fr". */
  getLanguageTags(): string[];
  usesMetricSystem(): boolean;
  getTimeZone(): string;
  /** Two capital letters: the country of the SIM card on Android, of the region settings elsewhere. */
  getCountry(): Promise<string | undefined>;
  /**
   * Writes the app's language into the web page. A screen reader chooses its voice by that, and a browser where to
   * divide long words. Does nothing on phones.
   */
  setPageLanguage(language: string): void;
}
