import { put, select } from 'typed-redux-saga';
import type { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';

/**
 * Stores what the system has just said about a permission. A request and a refresh can both hear of the same change.
 * The second one finds it stored already, and doesn't report it again.
 */
export function* storePermission(id: PermissionIds, status?: PermissionStatus) {
  const earlier = yield* select(selectors.permissions.getStatus(id));
  yield* put(actions.permissions.setPermissionStatus(id, status));
  if (status !== earlier) yield* put(actions.permissions.onPermissionChanged(id, status));
}
