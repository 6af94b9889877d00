import { Platform } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import type { PermissionStatus } from '@/constants/permissions';
import { PermissionsSlice, permissionsSelectors } from './permissionsSlice';

const { setDeniedPermission, setPermissionStatus } = PermissionsSlice.actions;
type PermissionsAction = Parameters<typeof PermissionsSlice.reducer>[1];
const stateAfter = (...actions: PermissionsAction[]) => ({
  permissions: actions.reduce(PermissionsSlice.reducer, PermissionsSlice.getInitialState()),
});

afterEach(() => {
  vi.restoreAllMocks();
});

it.each<[PermissionStatus, boolean]>([
  ['granted', true],
  ['unavailable', true],
  ['limited', false],
  ['denied', false],
  ['blocked', false],
])('treats a location permission that is %s as granted: %s', (status, expected) => {
  const state = stateAfter(setPermissionStatus('location', status));
  expect(permissionsSelectors.isLocationGranted(state)).toBe(expected);
  expect(permissionsSelectors.isAnyLocationGranted(state)).toBe(expected);
  expect(permissionsSelectors.isLocationFullyGranted(state)).toBe(false);
  const always = stateAfter(
    setPermissionStatus('location', status),
    setPermissionStatus('location_always', 'granted'),
  );
  expect(permissionsSelectors.isLocationFullyGranted(always)).toBe(expected);
});

it.each<[PermissionStatus, boolean]>([
  ['granted', true],
  ['unavailable', false],
])('takes a background permission that is %s for a location permission: %s', (status, expected) => {
  const state = stateAfter(setPermissionStatus('location_always', status));
  expect(permissionsSelectors.isAnyLocationGranted(state)).toBe(expected);
});

it.each([
  ['android', true],
  ['ios', false],
] as const)('on %s, a refused permission can only be given in the settings: %s', (platform, expected) => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue(platform);
  const refused = stateAfter(setDeniedPermission('camera'));
  expect(permissionsSelectors.isPermissionSystemDenied('camera')(refused)).toBe(expected);
  const allowed = stateAfter(setDeniedPermission('camera'), setDeniedPermission('camera', false));
  expect(permissionsSelectors.isPermissionSystemDenied('camera')(allowed)).toBe(false);
});
