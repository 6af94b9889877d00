import { expect, it, vi } from 'vitest';

const phone = vi.hoisted(() => ({ measurementSystem: '' }));

vi.mock('expo-cellular', () => ({}));
vi.mock('expo-localization', () => ({ getLocales: () => [phone] }));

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
