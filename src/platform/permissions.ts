import { type PermissionResponse, PermissionStatus } from 'expo';
import { getCalendarPermissions, requestCalendarPermissions } from 'expo-calendar';
import { Camera } from 'expo-camera';
import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';
import { Pedometer } from 'expo-sensors';
import { Linking, Platform, Settings } from 'react-native';
import { appState } from './appState';
import { checkPictures } from './checkPictures';
import type { Permissions, PhonePermission, PhonePermissionStatus } from './permissions.types';

export type { PhonePermission, PhonePermissionStatus } from './permissions.types';

interface Access {
  check: () => Promise<PhonePermissionStatus>;
  request: () => Promise<PhonePermissionStatus>;
}

const toStatus = ({ status, canAskAgain }: PermissionResponse): PhonePermissionStatus => {
  if (status === PermissionStatus.GRANTED) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

const isRough = ({ status, android, ios }: Location.LocationPermissionResponse) =>
  status === PermissionStatus.GRANTED && (android?.accuracy === 'coarse' || ios?.accuracy === 'reduced');

/** The rough area alone can't measure a run. Android can still ask for more; iPhones have it in their settings. */
function toLocationStatus(response: Location.LocationPermissionResponse): PhonePermissionStatus {
  if (!isRough(response)) return toStatus(response);
  return response.ios ? 'blocked' : 'denied';
}

/**
 * An iPhone that is locked while it asks takes its question away, and never gives an answer. So it is asked again when
 * the app comes back.
 */
function askIphoneForLocation() {
  let stop = () => {};
  return new Promise<Location.LocationPermissionResponse>((resolve, reject) => {
    const ask = () => Location.requestForegroundPermissionsAsync().then(resolve, reject);
    let wasAway = false;
    stop = appState.onChange((state) => {
      if (wasAway && state === 'active') ask();
      if (state !== 'inactive') wasAway = state === 'background';
    });
    ask();
  }).finally(stop);
}

/**
 * iOS asks only once for the location in the background, but says after each start of the app that it could still ask.
 * So the app remembers that it has asked.
 */
const askedForBackground = 'askedForLocationInBackground';
const wasAskedForBackground = () => Platform.OS === 'ios' && Boolean(Settings.get(askedForBackground));

const ifSteps = async (read: () => Promise<PermissionResponse>): Promise<PhonePermissionStatus> =>
  (await Pedometer.isAvailableAsync()) ? toStatus(await read()) : 'unavailable';

async function checkCalendar(): Promise<PhonePermissionStatus> {
  const status = toStatus(await getCalendarPermissions());
  if (status === 'granted') return status;
  const mayAdd = (await getCalendarPermissions(true)).granted;
  return mayAdd ? 'limited' : status;
}

const accesses: Record<PhonePermission, Access> = {
  location: {
    check: async () => toLocationStatus(await Location.getForegroundPermissionsAsync()),
    async request() {
      const ask = Platform.OS === 'ios' ? askIphoneForLocation : Location.requestForegroundPermissionsAsync;
      return toLocationStatus(await ask());
    },
  },
  location_always: {
    async check() {
      const status = toStatus(await Location.getBackgroundPermissionsAsync());
      return status === 'denied' && wasAskedForBackground() ? 'blocked' : status;
    },
    async request() {
      const response = await Location.requestBackgroundPermissionsAsync();
      if (Platform.OS === 'ios') Settings.set({ [askedForBackground]: true });
      return toStatus(response);
    },
  },
  motion: {
    check: () => ifSteps(Pedometer.getPermissionsAsync),
    request: () => ifSteps(Pedometer.requestPermissionsAsync),
  },
  camera: {
    check: async () => toStatus(await Camera.getCameraPermissionsAsync()),
    request: async () => toStatus(await Camera.requestCameraPermissionsAsync()),
  },
  calendar: {
    check: checkCalendar,
    async request() {
      await requestCalendarPermissions();
      return checkCalendar();
    },
  },
  notifications: {
    check: async () => toStatus(await Notifications.getPermissionsAsync()),
    request: async () =>
      toStatus(
        await Notifications.requestPermissionsAsync({
          ios: { allowAlert: true, allowSound: true, allowBadge: true },
        }),
      ),
  },
  external_storage: { check: checkPictures, request: checkPictures },
};

export const permissions: Permissions = {
  check: (permission) => accesses[permission].check(),
  request: (permission) => accesses[permission].request(),
  isLocationRough: () => Location.getForegroundPermissionsAsync().then(isRough, () => false),
  async openSettings() {
    await Linking.openSettings();
    return true;
  },
  onChange: () => () => {},
};
