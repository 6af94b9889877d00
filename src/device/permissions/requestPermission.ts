import { Platform } from 'react-native';
import { buffers, eventChannel } from 'redux-saga';
import { call, put, select, take } from 'typed-redux-saga';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { NativeUtilities } from '@/device/health/NativeUtilities';
import { appState } from '@/platform/appState';
import { permissions } from '@/platform/permissions';
import { checkPermissionStatus } from './checkPermissionStatus';
import { openSettings } from './openSettings';
import { storePermission } from './storePermission';
import { updatePermission } from './updatePermission';

const refused: unknown[] = [PermissionStatus.DENIED, PermissionStatus.BLOCKED];

/**
 * Asks the system for a permission, or opens its settings if it won't ask any more. Ends when the person has answered,
 * or has come back from the settings. `onFinish` is only called after an answer.
 */
export function* requestPermission(id: PermissionIds, onFinish?: (status?: PermissionStatus) => void) {
  const isBlocked = (yield* call(checkPermissionStatus, id)) === PermissionStatus.BLOCKED;
  if (isBlocked || (yield* select(selectors.permissions.isPermissionSystemDenied(id)))) {
    yield* call(leadToSettings, id);
    return;
  }
  const status = yield* call(askSystem, id);
  if (status) {
    if (Platform.OS === 'android' && refused.includes(status)) {
      yield* put(actions.permissions.setDeniedPermission(id));
    }
    yield* call(storePermission, id, status);
  }
  onFinish?.(status);
}

/** Undefined when the system could not be asked. */
async function askSystem(id: PermissionIds): Promise<PermissionStatus | undefined> {
  if (id === PermissionIds.WATCH_HEALTH) {
    await NativeUtilities.requestHealthkitAuthorization();
    return checkPermissionStatus(id);
  }
  return permissions.request(id).catch(() => undefined);
}

function* leadToSettings(id: PermissionIds) {
  const returns = eventChannel<true>(
    (emit) =>
      appState.onChange((state) => {
        if (state === 'active') emit(true);
      }),
    buffers.sliding(1),
  );
  try {
    if (!(yield* call(openSettings))) return;
    yield* take(returns);
    // Stores what the person has changed in the settings before the caller goes on.
    yield* call(updatePermission, id);
  } finally {
    returns.close();
  }
}
