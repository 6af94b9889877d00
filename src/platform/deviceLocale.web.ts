import type { DeviceLocale } from './deviceLocale.types';

/** A browser keeps no measuring system, so the region decides. These three measure in feet and pounds. */
const imperialRegions = ['US', 'LR', 'MM'];

const getLanguageTags = () => [...(navigator.languages ?? [navigator.language])];

/** A plain "en" or "de" stands for the country where most people speak it. */
function getRegion() {
  const [tag = 'en'] = getLanguageTags();
  try {
    return new Intl.Locale(tag).maximize().region;
  } catch {
    return undefined;
  }
}

export const deviceLocale: DeviceLocale = {
  getLanguageTags,
  usesMetricSystem: () => !imperialRegions.includes(getRegion() ?? ''),
  getTimeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  getCountry: async () => getRegion(),
  setPageLanguage(language) {
    document.documentElement.lang = language;
  },
};
