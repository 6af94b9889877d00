import { getIsoCountryCodeAsync } from 'expo-cellular';
import { getCalendars, getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import type { DeviceLocale } from './deviceLocale.types';

export const deviceLocale: DeviceLocale = {
  getLanguageTags: () => getLocales().map(({ languageTag }) => languageTag),

  // Phones set to British units report "uk": miles, but kilograms and centimetres. That counts as metric here.
  usesMetricSystem: () => getLocales()[0].measurementSystem !== 'us',

  getTimeZone: () => getCalendars()[0].timeZone ?? Intl.DateTimeFormat().resolvedOptions().timeZone,

  async getCountry() {
    const country = Platform.OS === 'android' ? await getIsoCountryCodeAsync() : getLocales()[0].regionCode;
    return country?.toUpperCase() || undefined;
  },

  setPageLanguage() {},
};
