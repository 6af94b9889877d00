import type { UnitSystems } from '@/constants/units';
import { formatMetricHeight, formatMetricWeight } from './unitConversion';

interface BodyMetrics {
  height?: number;
  weight?: number;
  target_weight?: number;
}

/** Height and weights as texts in the person's units, as far as they are known. */
export const formatUserBodyMetrics = (
  { height, weight, target_weight }: BodyMetrics,
  unitSystem: UnitSystems,
) => ({
  height: height ? formatMetricHeight(height, unitSystem) : undefined,
  weight: weight ? formatMetricWeight(weight, unitSystem, 1) : undefined,
  target_weight: target_weight ? formatMetricWeight(target_weight, unitSystem, 1) : undefined,
});
