import { distanceUnitsByType, UnitSystems } from '@/constants/units';
import { roundTo } from '@/utils/numbers';

/** Metres below a kilometre and feet below a mile; kilometres and miles from there on. */
export function formatMetersDistance(
  meters: number | undefined,
  unitSystem: UnitSystems | undefined,
  decimals = 2,
): string {
  const isImperial = unitSystem === UnitSystems.IMPERIAL;
  if (!isNumber(meters)) return isImperial ? '0 ft' : '0 m';
  if (isImperial && meters < 1609) return formatMetersDistanceToSmall(meters, unitSystem);
  if (!isImperial && meters < 1000) return `${roundTo(meters, decimals)} m`;
  const unit = distanceUnitsByType[isImperial ? 'imperial' : 'metric'];
  return `${metersDistanceToBig(meters, unitSystem, decimals)} ${unit}`;
}

/** The number of kilometres or miles. */
export const metersDistanceToBig = (
  meters: number | undefined,
  unitSystem: UnitSystems | undefined,
  decimals = 2,
): string => String(isNumber(meters) ? roundTo(toBig(meters, unitSystem), decimals) : 0);

/** Kilometres or miles with up to two decimals. "0.0" if there is no number. */
export function metersDistanceFromBig(
  meters: number | undefined,
  unitSystem: UnitSystems | undefined,
  withUnit = true,
): string {
  const distance = isNumber(meters) ? metersDistanceToBig(meters, unitSystem) : '0.0';
  return withUnit ? `${distance} ${distanceUnitsByType[unitSystem ?? UnitSystems.METRIC]}` : distance;
}

/** Whole metres or feet. */
export function metersDistanceToSmall(
  meters: number | undefined,
  unitSystem: UnitSystems | undefined,
): number {
  if (!isNumber(meters)) return 0;
  return roundTo(unitSystem === UnitSystems.IMPERIAL ? meters * 3.2808 : meters);
}

export const formatMetersDistanceToSmall = (
  meters: number | undefined,
  unitSystem: UnitSystems | undefined,
) => `${metersDistanceToSmall(meters, unitSystem)} ${unitSystem === UnitSystems.IMPERIAL ? 'ft' : 'm'}`;

const toBig = (meters: number, unitSystem: UnitSystems | undefined) =>
  meters / (unitSystem === UnitSystems.IMPERIAL ? 1609.344 : 1000);

const isNumber = (value?: number): value is number => typeof value === 'number' && !Number.isNaN(value);
