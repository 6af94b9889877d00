import { call, select } from 'typed-redux-saga';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { selectors } from '@/core/selectors';
import { requestPermission } from '@/device/permissions/requestPermission';

const getStatus = selectors.permissions.getStatus(PermissionIds.CALENDAR);

const refused: unknown[] = [PermissionStatus.DENIED, PermissionStatus.BLOCKED];

/**
 * The status of the permission, once the person has been asked for it. Whoever has refused it before is asked again, in
 * the phone's settings, only if they have pressed a button that needs it.
 */
export function* getCalendarAccess(isPressed = false) {
  const wasRefused = yield* select(selectors.permissions.isPermissionSystemDenied(PermissionIds.CALENDAR));
  const status = yield* select(getStatus);
  if (isPressed ? refused.includes(status) : !wasRefused && status === PermissionStatus.DENIED) {
    yield* call(requestPermission, PermissionIds.CALENDAR);
  }
  return yield* select(getStatus);
}
