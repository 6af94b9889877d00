import { UnitSystems } from '@/constants/units';
import { appendWeightUnitSystem, formatMetricHeight, formatMetricWeight } from './unitConversion';

interface BodyMetrics {
  height?: number;
  weight?: number;
  target_weight?: number;
}

/** Height and weights as texts in the person's units. One figure missing leaves none to rely on. */
export function formatUserBodyMetrics(
  { height, weight, target_weight }: BodyMetrics,
  unitSystem: UnitSystems,
) {
  if (!isNumber(height) || !isNumber(weight) || !isNumber(target_weight)) {
    const noWeight = appendWeightUnitSystem(0, unitSystem);
    return {
      height: unitSystem === UnitSystems.IMPERIAL ? '0' : '0 cm',
      weight: noWeight,
      target_weight: noWeight,
    };
  }
  return {
    height: formatMetricHeight(height, unitSystem),
    weight: formatMetricWeight(weight, unitSystem, 1),
    target_weight: formatMetricWeight(target_weight, unitSystem, 1),
  };
}

const isNumber = (value?: number): value is number => typeof value === 'number' && !Number.isNaN(value);
