import { UnitSystems } from '@/constants/units';
import { formatMetricHeight, formatMetricWeight } from './unitConversion';

interface BodyMetrics {
  height?: number;
  weight?: number;
  target_weight?: number;
}

/** Height and weights as texts in the person's units. One that isn't known is 0, whatever the others are. */
export function formatUserBodyMetrics(
  { height, weight, target_weight }: BodyMetrics,
  unitSystem: UnitSystems,
) {
  const noHeight = unitSystem === UnitSystems.IMPERIAL ? '0' : '0 cm';
  return {
    height: height ? formatMetricHeight(height, unitSystem) : noHeight,
    weight: formatMetricWeight(weight || 0, unitSystem, 1),
    target_weight: formatMetricWeight(target_weight || 0, unitSystem, 1),
  };
}
