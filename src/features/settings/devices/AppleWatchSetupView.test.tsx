// @vitest-environment happy-dom
import { Children, type PropsWithChildren } from 'react';
import { expect, it, vi } from 'vitest';
import type { PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { permissionsSaga } from '@/device/permissions/permissionsSaga';
import { drawScreen } from '../../../../test/drawScreen';
import { phonePermissions } from '../../../../test/phone/permissions';
import { startStore } from '../../../../test/startStore';
import { AppleWatchSetupView } from './AppleWatchSetupView';

vi.mock('@/components', async () =>
  (await import('../../../../test/plainKit')).plainKit({
    PaginatedContainer: ({ currentIndex, children }: PropsWithChildren<{ currentIndex: number }>) =>
      Children.toArray(children)[currentIndex],
  }),
);
vi.mock('@/components/images', () => ({ Picture: () => null }));
vi.mock('@/components/motion/useSwitch', () => ({ useSwitch: () => ({ value: 0 }) }));
vi.mock('@/navigation/useBackHandler', () => ({ useBackHandler: () => {} }));
vi.mock('@/overlays/AppleWatchGraphic', () => ({ AppleWatchGraphic: () => null }));
vi.mock('expo-linear-gradient', () => ({ LinearGradient: () => null }));
vi.mock('react-native-reanimated', () => ({
  default: { View: ({ children }: PropsWithChildren) => children },
  useAnimatedStyle: () => undefined,
  useSharedValue: (value: number) => ({ value }),
  withTiming: (value: number) => value,
}));
vi.mock('./SetupStepCard', () => ({
  SetupStepCard({ title, completed, onPress }: { title: string; completed: boolean; onPress: () => void }) {
    return completed ? `${title}. ` : <button type="button" title={title} onClick={onPress} />;
  },
}));

async function open(
  statuses: Partial<Record<'location' | 'location_always' | 'watch_health', PermissionStatus>>,
) {
  const store = startStore(permissionsSaga, { permissions: { statuses } });
  return { store, ...(await drawScreen(store, <AppleWatchSetupView />)) };
}

it.each<[Parameters<typeof open>[0], string, boolean]>([
  [{ location: 'granted', watch_health: 'granted' }, 'Location Services. Apple Health. ', true],
  [{ location_always: 'granted', watch_health: 'denied' }, 'Location Services. ', false],
  [{ location: 'granted', watch_health: 'blocked' }, 'Location Services. To enable Apple Health', false],
  [{ location: 'granted', watch_health: 'unavailable' }, 'Location Services. Apple Health. $', true],
])(
  'with %j the finished steps are "%s", and the setup can be finished: %s',
  async (statuses, steps, isOpen) => {
    const { find, page, press } = await open(statuses);
    await press('Get started');
    expect(page.textContent).toMatch(new RegExp(`^Set up. ${steps}`));
    expect(find('Finish')?.disabled).toBe(!isOpen);
  },
);

it('asks for what is missing, and tells the watch when the setup is finished', async () => {
  phonePermissions.answers = { location: 'granted' };
  const { press, store } = await open({});
  for (const label of ['Get started', 'Location Services', 'Apple Health', 'Finish', 'Done'])
    await press(label);
  expect(store.dispatchedOf(actions.appleWatch.updateAppContext)).toHaveLength(1);
  expect(store.getState().appleWatch.appContext.setupCompleted).toBe(true);
});
