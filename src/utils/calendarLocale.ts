import { startOfWeek } from 'date-fns';
import { deviceLocale } from '@/platform/deviceLocale';
import { parseDateOrISO, toTarvoDate } from './dates';

/**
 * The calendars that the date library knows, by the weekday that begins their week, Sunday being 0. Asking the
 * library itself would load its texts for all of these languages at every start.
 */
const calendars = {
  0: 'af arDZ arEG arSA bn ckb cy enCA enUS enZA frCA gd he hi jaHira ja km ko ptBR pt te th ug zhHK',
  1: 'arMA arTN az beTarask be bg bs ca cs da deAT de el enAU enGB enIE enIN enNZ eo es et eu fi frCH fr fy gl gu hr ht hu hy id is itCH it ka kk kn lb lt lv mk mn ms mt nb nlBE nl nn oc pl ro ru se sk sl sq srLatn sr sv ta tr uk uzCyrl uz vi zhCN zhTW',
  6: 'ar faIR',
} as const;

const weekStarts = new Map(
  ([0, 1, 6] as const).flatMap((day) => calendars[day].split(' ').map((name) => [name, day] as const)),
);

/** The weekday that begins the week in a calendar of the date library. Undefined for a name that it doesn't know. */
export const getWeekStartOfCalendar = (name: string) => weekStarts.get(name);

/** The name of the calendar that fits the phone's language, in the given country if one is known. */
export function getNormalizedLanguageTag(country?: string | null): string {
  const [preferred = 'en'] = deviceLocale.getLanguageTags();
  const ownTag = preferred.replace('-', '');
  const tag = country && ownTag.length > 2 ? ownTag.slice(0, 2) + country.toUpperCase() : ownTag;
  const language = tag.slice(0, 2).toLowerCase();
  if (tag.toLowerCase() === language + language) return language;
  return [tag, tag.slice(-2).toLowerCase(), language].find((name) => weekStarts.has(name)) ?? 'enUS';
}

/** The country of the SIM card in two capital letters, or undefined if the phone can't tell. */
export async function getCountryBySimAsync(): Promise<string | undefined> {
  try {
    return await deviceLocale.getCountry();
  } catch {
    return undefined;
  }
}

/** Where weeks begin on Sunday, or a day or two before. */
const sundayCountries =
  'AF AG AS BD BH BR BS BT BW BZ CA CO DJ DM DO DZ EG ET GT GU HK HN ID IL IN IQ IR IS JM JO JP KE KH KR KW LA LY MH MM MO MT MV MX MZ NI NP OM PA PE PH PK PR PT PY QA SA SD SG SV SY TH TT TW UM US VE VI WS YE ZA ZW';

/** The day on which the person's weeks begin. The server knows only these two. */
export async function findWeekStart(): Promise<'monday' | 'sunday'> {
  const isMonday =
    deviceLocale.beginsWeekOnMonday() ?? !sundayCountries.includes((await getCountryBySimAsync()) ?? 'US');
  return isMonday ? 'monday' : 'sunday';
}

export const getStartOfWeek = (date: string, country?: string | null) =>
  startOfWeek(parseDateOrISO(date), {
    weekStartsOn: getWeekStartOfCalendar(getNormalizedLanguageTag(country)),
  });

export const getFetchDate = (date: string, country?: string | null) =>
  toTarvoDate(getStartOfWeek(date, country));
