import type { DeviceLocale } from './deviceLocale.types';

/** Browsers don't say which units a person uses, so the country decides: these three use feet and pounds. */
const imperialRegions = ['US', 'LR', 'MM'];

const getLanguageTags = () => [...(navigator.languages ?? [navigator.language])];

/** For a language without a country, such as "en", the country where most people speak it. */
function getRegion() {
  const [tag = 'en'] = getLanguageTags();
  try {
    return new Intl.Locale(tag).maximize().region;
  } catch {
    return undefined;
  }
}

/** Browsers have the function or, if they are older, the field. Some have neither, and TypeScript knows of none. */
interface WeekTeller {
  getWeekInfo?(): { firstDay: number };
  weekInfo?: { firstDay: number };
}

function beginsWeekOnMonday() {
  const [tag = 'en'] = getLanguageTags();
  try {
    const language: Intl.Locale & WeekTeller = new Intl.Locale(tag);
    const week = language.getWeekInfo?.() ?? language.weekInfo;
    return week && week.firstDay === 1;
  } catch {
    return undefined;
  }
}

export const deviceLocale: DeviceLocale = {
  getLanguageTags,
  usesMetricSystem: () => !imperialRegions.includes(getRegion() ?? ''),
  getTimeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  getCountry: async () => getRegion(),
  beginsWeekOnMonday,
  setPageLanguage(language) {
    document.documentElement.lang = language;
  },
};
