import { put, select } from 'typed-redux-saga';
import type { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';

/**
 * Stores what the system has just said. A request and a refresh can both hear of one change, while each waits for the
 * system: whoever comes second finds it stored, and doesn't report it again.
 */
export function* storePermission(id: PermissionIds, status?: PermissionStatus) {
  const earlier = yield* select(selectors.permissions.getStatus(id));
  yield* put(actions.permissions.setPermissionStatus(id, status));
  if (status !== earlier) yield* put(actions.permissions.onPermissionChanged(id, status));
}
