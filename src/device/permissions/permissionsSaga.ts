import { Platform } from 'react-native';
import { buffers } from 'redux-saga';
import {
  all,
  call,
  fork,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { enabledFeatures } from '@/analytics/enabledFeatures';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { followReports } from '@/core/workflows/followReports';
import { permissions } from '@/platform/permissions';
import { pushMessages } from '@/platform/pushMessages';
import { askForPermissions } from './askForPermissions';
import { explanations } from './explanations';
import { openSettings } from './openSettings';
import { requestPermission } from './requestPermission';
import { updatePermission } from './updatePermission';

/** The one place that talks to the system about permissions. */
export function* permissionsSaga() {
  yield* takeEvery(actions.permissions.tryRequestPermission, handleTryRequestPermission);
  yield* takeEvery(actions.permissions.checkAndRequest, handleCheckAndRequest);
  yield* takeLeading(actions.permissions.updateStatuses, handleUpdatePermissions);
  yield* takeEvery(actions.permissions.onPermissionChanged, handleOnPermissionChanged);
  yield* takeLatest(actions.permissions.togglePermission, handleTogglePermission);
  // In a browser, a permission can be given and taken back beside the running app.
  const listen = (report: (isChanged: true) => void) => permissions.onChange(() => report(true));
  yield* fork(followReports(listen, handleUpdatePermissions, buffers.sliding(1)));
}

function* handleTryRequestPermission({
  payload,
}: ReturnType<typeof actions.permissions.tryRequestPermission>) {
  const { permission, onFinish } = payload;
  try {
    yield* call(requestPermission, permission, onFinish);
  } catch (error) {
    yield* put(actions.ui.handleError(error));
  } finally {
    explanations.close(permission);
  }
}

function* handleCheckAndRequest({ payload }: ReturnType<typeof actions.permissions.checkAndRequest>) {
  const { permissions: ids, onFinish } = payload;
  if (ids.length === 0) return;
  try {
    // Signing out closes the dialogs, and then `onFinish` isn't dispatched.
    yield* race({
      isDone: call(askForPermissions, ids, onFinish),
      isSignedOut: take(actions.session.logOut),
    });
  } catch (error) {
    yield* put(actions.ui.handleError(error));
  }
}

function* handleUpdatePermissions(): SagaGenerator<void> {
  yield* all(Object.values(PermissionIds).map((id) => call(updateSafely, id)));
  if (Platform.OS !== 'ios') return;
  const setupCompleted = yield* select(selectors.appleWatch.isSetupCompleted);
  yield* put(actions.appleWatch.updateAppContext({ setupCompleted }));
}

function* updateSafely(id: PermissionIds) {
  try {
    yield* call(updatePermission, id);
  } catch (error) {
    yield* put(actions.ui.handleError(error));
  }
}

function* handleOnPermissionChanged({ payload }: ReturnType<typeof actions.permissions.onPermissionChanged>) {
  const { permission, status } = payload;
  const isGranted = status === PermissionStatus.GRANTED;
  Analytics.maybeSetUserProperty(`permission_${permission}`, status);
  if (Platform.OS === 'android' && isGranted) {
    yield* put(actions.permissions.setDeniedPermission(permission, false));
  }
  if (permission !== PermissionIds.NOTIFICATIONS) return;
  if (isGranted) yield* put(actions.notifications.firePendingNotifications());
  if (!enabledFeatures.optimove) return;
  try {
    yield* call(isGranted ? pushMessages.register : pushMessages.unregister);
  } catch {
    // The service for messages could not be reached. It will hear of the next change.
  }
}

/**
 * An app can ask for a permission, but not give it back. So for one that is allowed, the switch opens the system's
 * settings.
 */
function* handleTogglePermission({ payload: id }: ReturnType<typeof actions.permissions.togglePermission>) {
  const { LOCATION, LOCATION_ALWAYS } = PermissionIds;
  try {
    const status = yield* select(selectors.permissions.getStatus(id));
    const inBackground = yield* select(selectors.permissions.getStatus(LOCATION_ALWAYS));
    if (id === LOCATION && status !== PermissionStatus.GRANTED) {
      yield* put(actions.permissions.checkAndRequest([LOCATION, LOCATION_ALWAYS]));
    } else if (id === LOCATION && inBackground === PermissionStatus.DENIED) {
      yield* put(actions.permissions.checkAndRequest([LOCATION_ALWAYS]));
    } else if (status === PermissionStatus.GRANTED) yield* call(openSettings);
    else yield* put(actions.permissions.tryRequestPermission(id));
  } catch {
    // The switch stays as it is, and can be pressed again.
  }
}
