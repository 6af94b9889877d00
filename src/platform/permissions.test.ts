import { expect, it, vi } from 'vitest';
import { phoneApp } from '../../test/phone/appState';

const system = vi.hoisted(() => ({ response: {}, askForPlace: vi.fn() }));

vi.mock('react-native', () => {
  const kept: Record<string, unknown> = {};
  const Settings = { get: (key: string) => kept[key], set: (values: object) => Object.assign(kept, values) };
  return { Linking: {}, Platform: { OS: 'ios' }, Settings };
});
vi.mock('expo', () => ({ PermissionStatus: { GRANTED: 'granted' } }));
vi.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => system.response,
  getBackgroundPermissionsAsync: async () => system.response,
  requestForegroundPermissionsAsync: system.askForPlace,
  requestBackgroundPermissionsAsync: async () => system.response,
}));
for (const library of ['expo-calendar', 'expo-camera', 'expo-notifications', 'expo-sensors']) {
  vi.doMock(library, () => ({ Camera: {}, Pedometer: {} }));
}

it.each([
  ['the place of an iPhone', { status: 'granted', ios: { accuracy: 'full' } }, 'granted'],
  ['its rough area', { status: 'granted', ios: { accuracy: 'reduced' } }, 'blocked'],
  ['nothing yet', { status: 'undetermined', canAskAgain: true, ios: { accuracy: 'reduced' } }, 'denied'],
  ['the place of an Android phone', { status: 'granted', android: { accuracy: 'fine' } }, 'granted'],
  ['its rough area', { status: 'granted', android: { accuracy: 'coarse' } }, 'denied'],
])('says whether a run can be measured if the app may know %s', async (what, response, expected) => {
  system.response = response;
  // Without the ".js", the test phone's module would be loaded in its place.
  const { permissions } = await import('./permissions.js');
  expect(await permissions.check('location')).toBe(expected);
  expect(await permissions.isLocationRough()).toBe(what === 'its rough area');
});

it('an iPhone asks once for the location in the background, and then leaves it to its settings', async () => {
  // It says so after each start, even if it has asked.
  system.response = { status: 'undetermined', canAskAgain: true };
  const { permissions } = await import('./permissions.js');
  expect(await permissions.check('location_always')).toBe('denied');
  await permissions.request('location_always');
  expect(await permissions.check('location_always')).toBe('blocked');
});

it('an iPhone that was locked while it asked for the location asks again, until there is an answer', async () => {
  const { permissions } = await import('./permissions.js');
  const comeBack = () => (['inactive', 'background', 'inactive', 'active'] as const).forEach(phoneApp.goTo);
  system.askForPlace.mockReturnValue(new Promise(() => {}));
  const answer = permissions.request('location');
  phoneApp.goTo('inactive');
  phoneApp.goTo('active');
  expect(system.askForPlace).toHaveBeenCalledTimes(1);
  comeBack();
  expect(system.askForPlace).toHaveBeenCalledTimes(2);
  system.askForPlace.mockResolvedValue({ status: 'granted', ios: { accuracy: 'full' } });
  comeBack();
  expect(await answer).toBe('granted');
  comeBack();
  expect(system.askForPlace).toHaveBeenCalledTimes(3);
});
