import { call, select } from 'typed-redux-saga';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { selectors } from '@/core/selectors';
import { requestPermission } from '@/device/permissions/requestPermission';

const getStatus = selectors.permissions.getStatus(PermissionIds.CALENDAR);

const isRefused = selectors.permissions.isPermissionRefused(PermissionIds.CALENDAR);

/**
 * The status of the permission, once the person has been asked for it. Whoever has refused it is only led to the phone's
 * settings if they have pressed a button that needs it.
 */
export function* getCalendarAccess(isPressed = false) {
  const status = yield* select(getStatus);
  const canAsk = (yield* select(isRefused)) ? isPressed : status === PermissionStatus.DENIED;
  if (canAsk) yield* call(requestPermission, PermissionIds.CALENDAR);
  return yield* select(getStatus);
}
