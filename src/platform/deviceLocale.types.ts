export interface DeviceLocale {
  /** The preferred languages in order, the first one first: "en-US", "fr". */
  getLanguageTags(): string[];
  usesMetricSystem(): boolean;
  getTimeZone(): string;
  /** Two capital letters: the country of the SIM card on Android, of the region settings elsewhere. */
  getCountry(): Promise<string | undefined>;
  /**
   * Which language the app speaks from now on. A page says so itself: screen readers take their voice from it, and
   * browsers the places where long words are divided. Phones don't ask.
   */
  setPageLanguage(language: string): void;
}
