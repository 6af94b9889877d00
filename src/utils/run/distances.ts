import { distanceUnitsByType, UnitSystems } from '@/constants/units';

/** Kilometres or miles with up to two decimals. What is no number reads as none run. */
export function metersDistanceFromBig(
  meters: number | undefined,
  unitSystem: UnitSystems = UnitSystems.METRIC,
  withUnit = true,
): string {
  const isImperial = unitSystem === UnitSystems.IMPERIAL;
  const distance = isNumber(meters)
    ? String(roundToHundredths(meters / (isImperial ? 1609.344 : 1000)))
    : '0.0';
  return withUnit ? `${distance} ${distanceUnitsByType[unitSystem]}` : distance;
}

/** Whole metres or feet. */
export function metersDistanceToSmall(meters: number | undefined, unitSystem?: UnitSystems): number {
  if (!isNumber(meters)) return 0;
  return Math.round(unitSystem === UnitSystems.IMPERIAL ? meters * 3.2808 : meters);
}

export const formatMetersDistanceToSmall = (meters: number | undefined, unitSystem?: UnitSystems) =>
  `${metersDistanceToSmall(meters, unitSystem)} ${unitSystem === UnitSystems.IMPERIAL ? 'ft' : 'm'}`;

const isNumber = (value: number | undefined): value is number =>
  typeof value === 'number' && !Number.isNaN(value);

/** 1005 metres are 1.01 km, although the computer holds a little less than 1.005. */
const roundToHundredths = (value: number) => Math.round(Number((value * 100).toPrecision(15))) / 100;
