import type { DeviceLocale } from '../../src/platform/deviceLocale.types';

/** A phone set to English in Germany, until a test says otherwise. */
export const phoneLocale = {
  languageTags: ['en-DE'],
  isMetric: true,
  country: 'DE' as string | undefined,
  beginsWeekOnMonday: undefined as boolean | undefined,
};

export const deviceLocale: DeviceLocale = {
  getLanguageTags: () => phoneLocale.languageTags,
  usesMetricSystem: () => phoneLocale.isMetric,
  getTimeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  getCountry: async () => phoneLocale.country,
  beginsWeekOnMonday: () => phoneLocale.beginsWeekOnMonday,
  setPageLanguage() {},
};
