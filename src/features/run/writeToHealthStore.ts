import { type SagaGenerator, select } from 'typed-redux-saga';
import { PermissionIds } from '@/constants/permissions';
import { LocationModes, RunTypes } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import { AppleHealthActivityType, AppleHealthWorkoutMode } from '@/device/health/HealthWorkout';
import { NativeUtilities } from '@/device/health/NativeUtilities';
import type { CurrentRunResult, TarvoLocation } from '@/records/run';

/** Call it once, when the run is saved: the health store keeps whatever it gets. Nobody waits for it. */
export function* writeToHealthStore(
  { attributes, raw, startDate, endDate, runType }: CurrentRunResult,
  points: TarvoLocation[][],
): SagaGenerator<void> {
  if (!(yield* select(selectors.permissions.isPermissionGranted(PermissionIds.WATCH_HEALTH)))) return;
  const isIndoors = attributes.mode === LocationModes.TREADMILL;
  NativeUtilities.saveHealthData({
    name: attributes.name,
    activeEnergyBurned: raw.calories,
    startDate,
    endDate,
    distance: raw.distance,
    locationType: AppleHealthWorkoutMode[isIndoors ? 'INDOOR' : 'OUTDOOR'],
    activityType: AppleHealthActivityType[runType === RunTypes.RUN ? 'RUNNING' : 'WALKING'],
    points,
  });
}
