import { expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { phoneNotices } from '../../../test/phone/notifications';
import { startStore } from '../../../test/startStore';
import { permissionsSaga } from '../permissions/permissionsSaga';
import { NotificationChannels } from './notificationChannels';
import { notificationsSaga } from './notificationsSaga';

const createNotice = (id: string) => ({
  id,
  title: 'Your run is tomorrow',
  body: 'Sleep well.',
  channelId: NotificationChannels.GENERAL_UPDATES,
  timestamp: Date.now() + 3_600_000,
});

it('keeps notifications until the person allows them, even over a restart', async () => {
  phoneNotices.reset();
  const { dispatch, getState } = startStore(notificationsSaga);
  for (const id of ['1', '2']) dispatch(actions.notifications.tryScheduleNotification(createNotice(id)));
  expect(phoneNotices.scheduled).toEqual([]);

  const later = startStore(
    function* () {
      yield* permissionsSaga();
      yield* notificationsSaga();
    },
    { notifications: getState().notifications, permissions: { statuses: { notifications: 'granted' } } },
  );
  later.dispatch(actions.permissions.onPermissionChanged('notifications', 'granted'));
  later.dispatch(actions.notifications.tryScheduleNotification(createNotice('3')));
  await vi.waitFor(() => expect(later.getState().notifications.pendingNotifications).toEqual([]));
  expect(phoneNotices.scheduled.map(({ id }) => id).sort()).toEqual(['1', '2', '3']);
});
