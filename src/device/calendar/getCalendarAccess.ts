import { call, select } from 'typed-redux-saga';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { selectors } from '@/core/selectors';
import { requestPermission } from '@/device/permissions/requestPermission';

const getStatus = selectors.permissions.getStatus(PermissionIds.CALENDAR);

/** The status of the permission, once the person has been asked for it. */
export function* getCalendarAccess() {
  const wasRefused = yield* select(selectors.permissions.isPermissionSystemDenied(PermissionIds.CALENDAR));
  if (!wasRefused && (yield* select(getStatus)) === PermissionStatus.DENIED) {
    yield* call(requestPermission, PermissionIds.CALENDAR);
  }
  return yield* select(getStatus);
}
