import type {
  Permissions,
  PhonePermission,
  PhonePermissionStatus,
} from '../../src/platform/permissions.types';

export type { PhonePermission, PhonePermissionStatus } from '../../src/platform/permissions.types';

type Statuses = Partial<Record<PhonePermission, PhonePermissionStatus>>;

const listeners = new Set<() => void>();

export const phonePermissions = {
  /** The system's statuses. Permissions that are missing here can still be asked for. */
  statuses: {} as Statuses,
  /** What the person answers when the system asks. Without an answer, the system's dialog stays open. */
  answers: {} as Statuses,
  /** The permissions that the system asked for, in order. */
  asked: [] as PhonePermission[],
  isLocationRough: false,
  settingsOpened: 0,
  hasSettings: true,
  /** The permissions whose status can't be read. */
  unreadable: [] as PhonePermission[],

  /** Changes statuses while the app stays in front, as people can in a browser. */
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
      isLocationRough: false,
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
  isLocationRough: async () => phonePermissions.isLocationRough,
  async openSettings() {
    phonePermissions.settingsOpened += 1;
    return phonePermissions.hasSettings;
  },
  onChange(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
