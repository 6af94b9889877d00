import type {
  Permissions,
  PhonePermission,
  PhonePermissionStatus,
} from '../../src/platform/permissions.types';

export type { PhonePermission, PhonePermissionStatus } from '../../src/platform/permissions.types';

type Statuses = Partial<Record<PhonePermission, PhonePermissionStatus>>;

const listeners = new Set<() => void>();

export const phonePermissions = {
  /** The others can still be asked for. */
  statuses: {} as Statuses,
  /** What the person answers when the system asks. Without an answer, the system's dialog stays open. */
  answers: {} as Statuses,
  /** The permissions that the system asked for, in order. */
  asked: [] as PhonePermission[],
  settingsOpened: 0,
  hasSettings: true,
  /** Checks that fail. */
  unreadable: [] as PhonePermission[],

  /** As in a browser, while the app stays in front. */
  change(statuses: Statuses) {
    Object.assign(phonePermissions.statuses, statuses);
    for (const listener of [...listeners]) listener();
  },

  reset() {
    listeners.clear();
    Object.assign(phonePermissions, {
      statuses: {},
      answers: {},
      asked: [],
      settingsOpened: 0,
      hasSettings: true,
      unreadable: [],
    });
  },
};

const check = async (permission: PhonePermission): Promise<PhonePermissionStatus> => {
  if (phonePermissions.unreadable.includes(permission)) throw new Error('The system does not answer');
  return phonePermissions.statuses[permission] ?? 'denied';
};

export const permissions: Permissions = {
  check,
  async request(permission) {
    phonePermissions.asked.push(permission);
    const answer = phonePermissions.answers[permission];
    if (!answer) return new Promise(() => {});
    phonePermissions.statuses[permission] = answer;
    return answer;
  },
  async openSettings() {
    phonePermissions.settingsOpened += 1;
    return phonePermissions.hasSettings;
  },
  onChange(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
