import { call, put, select, takeEvery, takeLeading } from 'typed-redux-saga';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { NotificationsService } from './NotificationsService';

const {
  addPendingNotification,
  clearPendingNotifications,
  firePendingNotifications,
  tryScheduleNotification,
} = actions.notifications;

/** Keeps notifications that are meant for later until the person allows them. */
export function* notificationsSaga() {
  yield* takeEvery(tryScheduleNotification, handleTryScheduleNotification);
  yield* takeLeading(firePendingNotifications, handleFirePendingNotifications);
}

function* handleTryScheduleNotification({ payload: notice }: ReturnType<typeof tryScheduleNotification>) {
  if (!notice) return;
  const status = yield* select(selectors.permissions.getStatus(PermissionIds.NOTIFICATIONS));
  if (status === PermissionStatus.GRANTED) yield* call(NotificationsService.scheduleNotification, notice);
  else yield* put(addPendingNotification(notice));
}

function* handleFirePendingNotifications() {
  const notices = yield* select(selectors.notifications.getPendingNotifications);
  for (const notice of notices) yield* call(NotificationsService.scheduleNotification, notice);
  yield* put(clearPendingNotifications());
}
