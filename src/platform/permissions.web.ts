import type { Permissions, PhonePermission, PhonePermissionStatus } from './permissions.types';

export type { PhonePermission, PhonePermissionStatus } from './permissions.types';

/**
 * The permissions that a browser has. The location in the background isn't one: a page only measures a run while it is
 * open.
 */
const browserNames = { location: 'geolocation', camera: 'camera', notifications: 'notifications' } as const;
type BrowserPermission = keyof typeof browserNames;
const known: readonly BrowserPermission[] = ['location', 'camera', 'notifications'];

const isKnown = (permission: PhonePermission): permission is BrowserPermission => permission in browserNames;

const statuses: Record<PermissionState, PhonePermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

/** Undefined in browsers that don't tell the state of this permission. */
const query = (permission: BrowserPermission) =>
  navigator.permissions.query({ name: browserNames[permission] }).catch(() => undefined);

/** An untold state counts as not asked yet, which does no harm: a browser that remembers the answer doesn't ask again. */
const findState = async (permission: BrowserPermission) => (await query(permission))?.state ?? 'prompt';

/** Pages that didn't come through an encrypted line have none of these. */
const isOffered = (permission: BrowserPermission) =>
  ({
    location: 'geolocation' in navigator && window.isSecureContext,
    camera: 'mediaDevices' in navigator,
    notifications: 'Notification' in window,
  })[permission];

/**
 * What the person has allowed, although the browser still says "prompt": Safari and Firefox do, if the answer only holds
 * until the page is left.
 */
const allowedForNow = new Set<BrowserPermission>();

async function check(permission: PhonePermission): Promise<PhonePermissionStatus> {
  if (!isKnown(permission) || !isOffered(permission)) return 'unavailable';
  const state = await findState(permission);
  return state === 'prompt' && allowedForNow.has(permission) ? 'granted' : statuses[state];
}

/** Each resolves to whether the person said yes. */
const prompts: Record<BrowserPermission, () => Promise<boolean>> = {
  location: () =>
    new Promise((resolve) => {
      navigator.geolocation.getCurrentPosition(
        () => resolve(true),
        ({ code }) => resolve(code !== GeolocationPositionError.PERMISSION_DENIED),
      );
    }),
  async camera() {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true });
      for (const track of stream.getTracks()) track.stop();
      return true;
    } catch {
      return false;
    }
  },
  notifications: async () => (await Notification.requestPermission()) === 'granted',
};

/**
 * Asks the person. For the location, that means asking for a position, which can take minutes to find. So it also ends
 * as soon as the permission changes.
 */
async function request(permission: PhonePermission): Promise<PhonePermissionStatus> {
  if (!isKnown(permission) || !isOffered(permission)) return 'unavailable';
  const found = await query(permission);
  const isAllowed = await Promise.race([
    prompts[permission](),
    new Promise<boolean>((resolve) => {
      found?.addEventListener('change', () => resolve(found.state === 'granted'), { once: true });
    }),
  ]);
  if (!isAllowed) return check(permission);
  if ((await findState(permission)) === 'prompt') allowedForNow.add(permission);
  return 'granted';
}

function onChange(listener: () => void) {
  const stop = new AbortController();
  for (const permission of known) {
    query(permission).then((state) => state?.addEventListener('change', listener, { signal: stop.signal }));
  }
  return () => stop.abort();
}

export const permissions: Permissions = {
  check,
  request,
  isLocationRough: async () => false,
  openSettings: async () => false,
  onChange,
};
