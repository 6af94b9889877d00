import { PermissionIds, type PermissionStatus } from '@/constants/permissions';
import { NativeUtilities } from '@/device/health/NativeUtilities';
import { permissions } from '@/platform/permissions';

/** As the system has it now. Undefined when it can't be read. */
export async function checkPermissionStatus(id: PermissionIds): Promise<PermissionStatus | undefined> {
  try {
    return id === PermissionIds.WATCH_HEALTH
      ? await NativeUtilities.getWathHealthkitAuthorization()
      : await permissions.check(id);
  } catch {
    return undefined;
  }
}
