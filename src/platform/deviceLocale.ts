import { getIsoCountryCodeAsync } from 'expo-cellular';
import { getCalendars, getLocales, Weekday } from 'expo-localization';
import { Platform, Settings } from 'react-native';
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

  beginsWeekOnMonday() {
    const { languageTag } = getLocales()[0];
    // If somebody has chosen a day, Android writes it into the language, but its calendar can ignore it.
    if (languageTag.includes('-fw-')) return languageTag.includes('-fw-mon');
    // Otherwise it takes the day from the language, and people use those of the US in all countries.
    const isAmerican = /^en(?!-[A-Z]{2})|-US\b/.test(languageTag);
    if (Platform.OS === 'android' && isAmerican) return undefined;
    return getCalendars()[0].firstWeekday === Weekday.MONDAY;
  },

  // `chooseVoice` in app.config.ts hands this on to VoiceOver. It is a list because a `null` wouldn't be stored. React
  // Native has no way to tell TalkBack.
  setPageLanguage(language) {
    if (Platform.OS !== 'ios') return;
    Settings.set({ voiceLanguages: getLocales()[0].languageCode === language ? [] : [language] });
  },
};
