import type { UnknownAction } from '@reduxjs/toolkit';
import { Platform } from 'react-native';
import { call, put, select } from 'typed-redux-saga';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { OpenDialog } from '@/overlays/GlobalDialog';
import { permissions } from '@/platform/permissions';
import { checkPermissionStatus } from './checkPermissionStatus';
import { explanations } from './explanations';
import { storePermission } from './storePermission';
import { updatePermission } from './updatePermission';

/** Asks for one permission after the other. Whatever the answers are, `onFinish` is dispatched once, at the end. */
export function* askForPermissions(ids: readonly PermissionIds[], onFinish?: UnknownAction) {
  let dialog: OpenDialog | undefined;
  try {
    for (const id of ids) {
      if (yield* call(needsToBeAsked, id)) dialog = yield* call(explain, id, id === ids.at(-1));
    }
  } finally {
    // The screen stays dimmed between two dialogs. If the second one didn't come, the dimmed background is removed
    // here.
    dialog?.close(true);
  }
  if (onFinish) yield* put(onFinish);
}

/**
 * Opens the app's own dialog about a permission. Ends when the person has closed it, or has dealt with what its button
 * opens: the system's question, or its settings.
 */
function* explain(id: PermissionIds, isLast: boolean) {
  const isRough = id === PermissionIds.LOCATION && (yield* call(permissions.isLocationRough));
  const { dialog, hasGone } = explanations.open(id, isLast, isRough);
  try {
    yield* call(() => hasGone);
  } finally {
    explanations.forget(id);
  }
  return dialog;
}

function* needsToBeAsked(id: PermissionIds) {
  if (id === PermissionIds.WATCH_HEALTH) return false;
  if (id === PermissionIds.NOTIFICATIONS) {
    if (allowsNotificationsUnasked()) {
      yield* call(updatePermission, id);
      return false;
    }
    if (yield* select(selectors.ui.getIntroduced(IntroducedKeys.ASKED_NOTIFICATIONS))) return false;
    // This is noted before the question. Somebody who ends the app instead of answering isn't asked again.
    yield* put(actions.ui.setIntroduced(IntroducedKeys.ASKED_NOTIFICATIONS, true));
  }
  // The location in the background can only be allowed once the location itself is.
  if (id === PermissionIds.LOCATION_ALWAYS && !(yield* select(selectors.permissions.isLocationGranted))) {
    return false;
  }
  const status = yield* call(checkPermissionStatus, id);
  // It may have been allowed in the settings, beside the running app.
  if (status) yield* call(storePermission, id, status);
  return status !== PermissionStatus.GRANTED && status !== PermissionStatus.UNAVAILABLE;
}

/** Before Android 13, an app may show notices until it is forbidden. */
const allowsNotificationsUnasked = () => Platform.OS === 'android' && Number(Platform.Version) < 33;
