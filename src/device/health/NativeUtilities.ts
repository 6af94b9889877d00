import { Platform } from 'react-native';
import { Analytics } from '@/analytics/Analytics';
import { PermissionStatus } from '@/constants/permissions';
import { healthStore } from '@/platform/health';
import type { HealthWorkout } from './HealthWorkout';

/** The health store of iPhones. On other phones nothing happens. None of these functions throws. */
export const NativeUtilities = {
  /** Ends once the person has answered. */
  async requestHealthkitAuthorization() {
    if (Platform.OS !== 'android') await healthStore?.requestWatchHealthkitAuthorization().catch(() => {});
  },

  async getWathHealthkitAuthorization(): Promise<PermissionStatus> {
    if (Platform.OS === 'android') return PermissionStatus.BLOCKED;
    if (!healthStore) return PermissionStatus.UNAVAILABLE;
    try {
      const [status] = await healthStore.getWathHealthkitAuthorization();
      return Object.values(PermissionStatus).find((known) => known === status) ?? PermissionStatus.BLOCKED;
    } catch {
      return PermissionStatus.BLOCKED;
    }
  },

  /** Writes a finished run as one workout. */
  async saveHealthData(workout: HealthWorkout) {
    if (Platform.OS === 'android') return;
    const save = async () => healthStore?.saveHealthData(workout);
    await save()
      .catch(save)
      .catch(() => Analytics.maybeReportException(new Error('Apple health failed to save the run')));
  },
};
