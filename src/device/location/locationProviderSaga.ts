import { put, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';

const locationPermissions: readonly PermissionIds[] = [PermissionIds.LOCATION, PermissionIds.LOCATION_ALWAYS];

/** If somebody allows the location in mid-run, the run is measured from there on. */
export function* locationProviderSaga() {
  yield* takeEvery(actions.permissions.onPermissionChanged, handlePermissionChanged);
}

function* handlePermissionChanged({
  payload,
}: ReturnType<typeof actions.permissions.onPermissionChanged>): SagaGenerator<void> {
  const isAllowed = payload.status === PermissionStatus.GRANTED;
  if (!isAllowed || !locationPermissions.includes(payload.permission)) return;
  const run = yield* select(selectors.location.getTrackableRun);
  // `run` can also be left over from one that was killed in its first count-in. Nobody is running then.
  const isUnderWay = yield* select(selectors.run.getSuspendInterruptions);
  const isOver = Boolean(yield* select(selectors.run.getCurrentRunResult));
  if (run && isUnderWay && !isOver) yield* put(actions.location.startTracking());
}
