import { call } from 'typed-redux-saga';
import type { PermissionIds } from '@/constants/permissions';
import { checkPermissionStatus } from './checkPermissionStatus';
import { storePermission } from './storePermission';

/** Brings the stored status up to the system's. */
export function* updatePermission(id: PermissionIds) {
  yield* call(storePermission, id, yield* call(checkPermissionStatus, id));
}
