import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import { Platform } from 'react-native';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { carries, type PersistConfig, recordOf, unchanged } from '@/core/sliceTools';

export interface PermissionsState {
  /** As last read from the system; undefined when it could not be read. */
  statuses: Record<PermissionIds, PermissionStatus | undefined>;
  /**
   * Whether the person has refused a permission. Android doesn't ask for it again, so the app opens the phone's
   * settings instead.
   */
  deniedPermissions: Record<PermissionIds, boolean>;
  /** This field and the next one were used by versions before 1.9.20. */
  askedNotificationsPermission: boolean;
  notificationsDisabled: boolean;
}

const ids = Object.values(PermissionIds);

const initialState: PermissionsState = {
  statuses: recordOf(ids, () => PermissionStatus.DENIED),
  deniedPermissions: recordOf(ids, () => false),
  askedNotificationsPermission: false,
  notificationsDisabled: false,
};

interface StatusOfPermission {
  permission: PermissionIds;
  status?: PermissionStatus;
}

const prepareStatus = (permission: PermissionIds, status?: PermissionStatus) => ({
  payload: { permission, status },
});

export const PermissionsSlice = createSlice({
  name: 'permissions',
  initialState,
  reducers: {
    setPermissionStatus: {
      prepare: prepareStatus,
      reducer(state, { payload }: PayloadAction<StatusOfPermission>) {
        state.statuses[payload.permission] = payload.status;
      },
    },
    setDeniedPermission: {
      prepare: (permission: PermissionIds, value = true) => ({ payload: { permission, value } }),
      reducer(state, { payload }: PayloadAction<{ permission: PermissionIds; value: boolean }>) {
        state.deniedPermissions[payload.permission] = payload.value;
      },
    },
    onPermissionChanged: { prepare: prepareStatus, reducer: unchanged },
    updateStatuses: unchanged,
    checkAndRequest: {
      prepare: (permissions: readonly PermissionIds[], onFinish?: UnknownAction) => ({
        payload: { permissions, onFinish },
      }),
      reducer: unchanged,
    },
    tryRequestPermission: {
      prepare: (permission: PermissionIds, onFinish?: (status?: PermissionStatus) => void) => ({
        payload: { permission, onFinish },
      }),
      reducer: unchanged,
    },
    togglePermission: carries<PermissionIds>(),
  },
});

export const permissionsConfig: PersistConfig<PermissionsState> = { key: 'permissions' };

interface WithPermissions {
  permissions: PermissionsState;
}

const getStatus =
  (id: PermissionIds) =>
  ({ permissions }: WithPermissions) =>
    permissions.statuses[id];

/** `unavailable` counts as granted: what a phone doesn't have needs no permission. */
const isPermissionGranted = (id: PermissionIds) => (state: WithPermissions) => {
  const status = getStatus(id)(state);
  return status === PermissionStatus.GRANTED || status === PermissionStatus.UNAVAILABLE;
};

const isPermissionSystemDenied =
  (id: PermissionIds) =>
  ({ permissions }: WithPermissions) =>
    Platform.OS === 'android' && permissions.deniedPermissions[id];

const isLocationGranted = isPermissionGranted(PermissionIds.LOCATION);
const isLocationAlwaysGranted = isPermissionGranted(PermissionIds.LOCATION_ALWAYS);

export const permissionsSelectors = {
  getStatus,
  isPermissionGranted,
  isLocationGranted,
  isLocationFullyGranted: (state: WithPermissions) =>
    isLocationGranted(state) && isLocationAlwaysGranted(state),
  /**
   * For the location in the background, `unavailable` doesn't count as granted. It is always unavailable in a browser,
   * even if the person has refused the location.
   */
  isAnyLocationGranted: (state: WithPermissions) =>
    isLocationGranted(state) || getStatus(PermissionIds.LOCATION_ALWAYS)(state) === PermissionStatus.GRANTED,
  isPermissionSystemDenied,
  /** The system doesn't ask for it any more. It can only be given in the phone's settings. */
  isPermissionRefused: (id: PermissionIds) => (state: WithPermissions) =>
    getStatus(id)(state) === PermissionStatus.BLOCKED || isPermissionSystemDenied(id)(state),
  deprecated_getAskedNotifications: ({ permissions }: WithPermissions) =>
    permissions.askedNotificationsPermission,
  deprecated_getNotificationsDenied: ({ permissions }: WithPermissions) => permissions.notificationsDisabled,
};
