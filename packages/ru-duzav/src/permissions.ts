/** What `createPermissions` needs of a permission library. */
export interface PermissionService<Permission extends string, Status, Permissions, Results> {
  PERMISSIONS: Permissions;
  RESULTS: Results;
  check(permission: Permission): Promise<Status>;
  request(permission: Permission): Promise<Status>;
  checkNotifications(): Promise<{ status: Status }>;
  requestNotifications(options: readonly ('alert' | 'sound')[]): Promise<{ status: Status }>;
}

/**
 * Some permission libraries have separate calls for notifications. Here every permission is asked for in the same way.
 */
export function createPermissions<Permission extends string, Status, Permissions, Results>(
  service: PermissionService<Permission, Status, Permissions, Results>,
) {
  return {
    PERMISSIONS: service.PERMISSIONS,
    RESULTS: service.RESULTS,

    async checkPermissionStatus(permission: Permission | 'notifications'): Promise<Status> {
      return isNotifications(permission)
        ? (await service.checkNotifications()).status
        : service.check(permission);
    },

    async requestPermission(permission: Permission | 'notifications'): Promise<Status> {
      return isNotifications(permission)
        ? (await service.requestNotifications(['alert', 'sound'])).status
        : service.request(permission);
    },
  };
}

const isNotifications = (permission: string): permission is 'notifications' => permission === 'notifications';
