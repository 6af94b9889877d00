import { afterEach, expect, it, vi } from 'vitest';

const phone = vi.hoisted(() => ({
  system: { OS: 'ios' },
  firstWeekday: 1,
  languageTag: '',
  measurementSystem: '',
  languageCode: '',
  left: {},
}));

vi.mock('react-native', () => ({
  Platform: phone.system,
  Settings: { set: (settings: object) => Object.assign(phone.left, settings) },
}));
vi.mock('expo-cellular', () => ({}));
vi.mock('expo-localization', () => ({
  getLocales: () => [phone],
  getCalendars: () => [phone],
  Weekday: { MONDAY: 2 },
}));

afterEach(() => {
  phone.system.OS = 'ios';
  vi.unstubAllGlobals();
});

it.each([
  ['us', false],
  // Miles, but kilograms and centimetres.
  ['uk', true],
  ['metric', true],
])('a phone set to the units "%s" begins with metric ones: %s', async (measurementSystem, expected) => {
  Object.assign(phone, { measurementSystem });
  // Without the ".js", the test phone's module would be loaded in its place.
  const { deviceLocale } = await import('./deviceLocale.js');
  expect(deviceLocale.usesMetricSystem()).toBe(expected);
});

it.each([
  ['de', 'en', ['de']],
  ['en', 'de', ['en']],
  // VoiceOver keeps the voice that somebody has chosen for their own language.
  ['de', 'de', []],
])(
  'an app in "%s" on an iPhone in "%s" names VoiceOver the languages %j',
  async (language, languageCode, expected) => {
    Object.assign(phone, { languageCode });
    const { deviceLocale } = await import('./deviceLocale.js');
    deviceLocale.setPageLanguage(language);
    expect(phone.left).toEqual({ voiceLanguages: expected });
  },
);

it.each([
  ['android', 'es-AR', 2, true],
  ['android', 'ar-EG', 7, false],
  ['android', 'en-GB', 2, true],
  // Android takes the day from the language, and people use those of the US in all countries.
  ['android', 'en-US', 1, undefined],
  ['android', 'en', 1, undefined],
  ['android', 'es-US', 1, undefined],
  // The settings of Android 14 write what somebody has chosen into the language: Celsius, or the first weekday.
  ['android', 'en-US-u-mu-celsius', 1, undefined],
  // The calendar can ignore that day.
  ['android', 'en-US-u-fw-mon-mu-celsius', 1, true],
  ['android', 'de-DE-u-fw-sun', 2, false],
  ['ios', 'en-US', 2, true],
  ['ios', 'en-US', 1, false],
])(
  '%s in "%s" whose first weekday is %i begins weeks on Monday: %s',
  async (OS, languageTag, firstWeekday, expected) => {
    phone.system.OS = OS;
    Object.assign(phone, { languageTag, firstWeekday });
    const { deviceLocale } = await import('./deviceLocale.js');
    expect(deviceLocale.beginsWeekOnMonday()).toBe(expected);
  },
);

it.each([
  ['es-AR', true],
  ['en-DK', true],
  ['en-US', false],
  ['no language', undefined],
])('a browser in "%s" begins weeks on Monday: %s', async (language, expected) => {
  vi.stubGlobal('navigator', { languages: [language] });
  const { deviceLocale } = await import('./deviceLocale.web');
  expect(deviceLocale.beginsWeekOnMonday()).toBe(expected);
});
