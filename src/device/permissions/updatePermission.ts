import { call, put, select } from 'typed-redux-saga';
import type { PermissionIds } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { checkPermissionStatus } from './checkPermissionStatus';

/** Brings the stored status up to the system's. */
export function* updatePermission(id: PermissionIds) {
  const earlier = yield* select(selectors.permissions.getStatus(id));
  const status = yield* call(checkPermissionStatus, id);
  yield* put(actions.permissions.setPermissionStatus(id, status));
  if (status !== earlier) yield* put(actions.permissions.onPermissionChanged(id, status));
}
