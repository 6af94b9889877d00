import { getIsoCountryCodeAsync } from 'expo-cellular';
import { getCalendars, getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import type { DeviceLocale } from './deviceLocale.types';

export const deviceLocale: DeviceLocale = {
  getLanguageTags: () => getLocales().map(({ languageTag }) => languageTag),

  // The British system measures distances in miles but bodies, as the phones count it, in metric units.
  usesMetricSystem: () => getLocales()[0].measurementSystem !== 'us',

  getTimeZone: () => getCalendars()[0].timeZone ?? Intl.DateTimeFormat().resolvedOptions().timeZone,

  async getCountry() {
    const country = Platform.OS === 'android' ? await getIsoCountryCodeAsync() : getLocales()[0].regionCode;
    return country?.toUpperCase() || undefined;
  },

  setPageLanguage() {},
};
