import type { UnitSystems } from '@/constants/units';
import { formatMetersDistance } from '@/utils/run/distances';

/** What has been run, or is left to run. No phone knows it to the centimetre, and nobody reads that while running. */
export const formatWay = (meters: number, unitSystem: UnitSystems | undefined) =>
  formatMetersDistance(Math.round(Math.max(meters, 0)), unitSystem);
