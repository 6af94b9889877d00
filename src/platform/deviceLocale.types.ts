export interface DeviceLocale {
  /** The preferred languages in order, the first one first: "en-US", "fr". */
  getLanguageTags(): string[];
  usesMetricSystem(): boolean;
  getTimeZone(): string;
  /** Two capital letters: the country of the SIM card on Android, of the region settings elsewhere. */
  getCountry(): Promise<string | undefined>;
  /** Undefined if the phone can't tell. */
  beginsWeekOnMonday(): boolean | undefined;
  /**
   * Says in which language the app is. A screen reader chooses its voice by that, and a browser where to divide long
   * words. An iPhone is only told of a language that isn't its own, so that people keep the voice they have chosen.
   */
  setPageLanguage(language: string): void;
}
