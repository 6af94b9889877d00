import type { UnknownAction } from '@reduxjs/toolkit';
import { Platform } from 'react-native';
import { call, put, select } from 'typed-redux-saga';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { OpenDialog } from '@/overlays/GlobalDialog';
import { checkPermissionStatus } from './checkPermissionStatus';
import { explanations } from './explanations';
import { updatePermission } from './updatePermission';

/** Goes through the list one permission at a time. What follows comes once, whatever the answers were. */
export function* askForPermissions(ids: readonly PermissionIds[], onFinish?: UnknownAction) {
  let dialog: OpenDialog | undefined;
  try {
    for (const id of ids) {
      if (yield* call(needsToBeAsked, id)) dialog = yield* call(explain, id, id === ids.at(-1));
    }
  } finally {
    // Its dimmed background waited for a dialog that may not have come.
    dialog?.close(true);
  }
  if (onFinish) yield* put(onFinish);
}

/** Ends when the person has dealt with the dialog and with what its button started. */
function* explain(id: PermissionIds, isLast: boolean) {
  const { dialog, hasGone } = explanations.open(id, isLast);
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
    // Before the question itself: whoever ends the app in place of an answer isn't asked again.
    yield* put(actions.ui.setIntroduced(IntroducedKeys.ASKED_NOTIFICATIONS, true));
  }
  // The system gives the second only on top of the first.
  if (id === PermissionIds.LOCATION_ALWAYS && !(yield* select(selectors.permissions.isLocationGranted))) {
    return false;
  }
  const status = yield* call(checkPermissionStatus, id);
  return status !== PermissionStatus.GRANTED && status !== PermissionStatus.UNAVAILABLE;
}

/** Before Android 13, an app may show notices until it is forbidden. */
const allowsNotificationsUnasked = () => Platform.OS === 'android' && Number(Platform.Version) < 33;
