// @vitest-environment happy-dom
import { act, type Ref, useImperativeHandle } from 'react';
import { Platform } from 'react-native';
import { afterEach, describe, expect, it, vi } from 'vitest';
import type { PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { permissionsSaga } from '@/device/permissions/permissionsSaga';
import type { DialogHandle } from '@/overlays/Dialog';
import { drawScreen } from '../../../test/drawScreen';
import { phonePermissions } from '../../../test/phone/permissions';
import { startStore } from '../../../test/startStore';
import { PermissionsSettingsView } from './PermissionsSettingsView';

const { openDialog } = vi.hoisted(() => ({ openDialog: vi.fn() }));

vi.mock('@/components', async () =>
  (await import('../../../test/plainKit')).plainKit({
    ControlListItem({ title, isActive, onPress }: { title: string; isActive: boolean; onPress: () => void }) {
      return <button type="button" title={title} aria-pressed={isActive} onClick={onPress} />;
    },
  }),
);
vi.mock('@/overlays/Dialog', () => ({
  Dialog({ ref }: { ref?: Ref<Partial<DialogHandle>> }) {
    useImperativeHandle(ref, () => ({ open: openDialog }));
    return null;
  },
}));
afterEach(() => {
  vi.restoreAllMocks();
  openDialog.mockClear();
});

type Statuses = Partial<Record<'location' | 'location_always' | 'watch_health', PermissionStatus>>;

async function open(system: 'android' | 'ios', statuses: Statuses) {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue(system);
  const store = startStore(permissionsSaga, { permissions: { statuses } });
  return { ...store, ...(await drawScreen(store, <PermissionsSettingsView />)) };
}

it.each<[Statuses, string]>([
  [{}, 'Off'],
  [{ location: 'granted' }, 'While using'],
  [{ location: 'granted', location_always: 'granted' }, 'Always'],
  [{ location: 'granted', location_always: 'unavailable' }, 'While using'],
  [{ location_always: 'granted' }, 'Off'],
  [{ location: 'unavailable', location_always: 'unavailable' }, 'Off'],
])('with %j, the location is shown as %j', async (statuses, expected) => {
  const { find } = await open('android', statuses);
  expect(find('Location')?.textContent).toBe(expected);
});

it('the steps are switched on once the phone has asked for them', async () => {
  phonePermissions.answers = { motion: 'granted' };
  const { find, press } = await open('android', {});
  const isOn = () => find('Motion & fitness')?.getAttribute('aria-pressed');
  expect(isOn()).toBe('false');
  await press('Motion & fitness');
  expect(isOn()).toBe('true');
});

describe('Apple Health', () => {
  it.each<[PermissionStatus, boolean]>([
    ['denied', true],
    ['granted', false],
    ['blocked', false],
  ])('that is %s is asked for: %s. If not, a dialog says where to change it', async (watch_health, asks) => {
    const { dispatchedOf, find, getState } = await open('ios', { watch_health });
    await act(async () => find('Apple Health')?.click());
    expect(dispatchedOf(actions.permissions.togglePermission)).toHaveLength(asks ? 1 : 0);
    expect(getState().ui.introduced.apple_health).toBe(asks);
    expect(openDialog).toHaveBeenCalledTimes(asks ? 0 : 1);
  });

  it.each([
    ['on Android', 'android', {}],
    ['on an iPhone whose app was built without it', 'ios', { watch_health: 'unavailable' }],
  ] as const)('is not offered %s', async (_, system, statuses) => {
    expect((await open(system, statuses)).find('Apple Health')).toBeNull();
  });
});
