import {
  type Amount,
  convertCmToFeetAndInches,
  type FeetAndInches,
  ftInToCm,
  kgToLb,
  lbToKg,
} from '@zuroruride/ru-duzav';
import { type BodyUnit, UnitSystems, unitSystemByUnits } from '@/constants/units';
import { bodyLimits } from '@/constants/user';
import { deviceLocale } from '@/platform/deviceLocale';
import { roundTo, toNum } from './numbers';

/*
 * Weights and heights are stored in kg and cm. They are converted where they are shown and typed, nowhere else.
 */

/** A weight or height as the questionnaire shows it. */
export type BodyValue = Amount | FeetAndInches;

/** A value that is no number is returned as it is, so that an empty answer stays empty. */
export function safeKgToLb(kg: number): number;
export function safeKgToLb(kg: Amount): Amount;
export function safeKgToLb(kg: Amount): Amount {
  return isNumeric(kg) ? kgToLb(kg, 4) : kg;
}

export function safeLbToKg(lb: number): number;
export function safeLbToKg(lb: Amount): Amount;
export function safeLbToKg(lb: Amount): Amount {
  return isNumeric(lb) ? lbToKg(lb, 4) : lb;
}

/** 5′7″ */
export function safeCmToFt(cm: Amount): Amount {
  if (!isNumeric(cm)) return cm;
  const { feet, inches } = toFeetAndInches(cm);
  return `${feet}′${inches}″`;
}

/** Rounded up, the inches can become twelve: that is another foot. */
export function toFeetAndInches(cm: Amount): FeetAndInches {
  const { feet, inches } = convertCmToFeetAndInches(cm);
  return inches === 12 ? { feet: feet + 1, inches: 0 } : { feet, inches };
}

export const roundToUnitSystem = (kg: Amount, unitSystem: UnitSystems, decimals = 0) =>
  roundTo(Number(unitSystem === UnitSystems.IMPERIAL ? safeKgToLb(kg) : kg), decimals);

export const appendWeightUnitSystem = (value: Amount, unitSystem: UnitSystems) =>
  `${value || 0} ${unitSystem === UnitSystems.IMPERIAL ? 'lb' : 'kg'}`;

export const formatMetricWeight = (kg: Amount, unitSystem: UnitSystems, decimals = 0) =>
  appendWeightUnitSystem(roundToUnitSystem(kg, unitSystem, decimals), unitSystem);

export const formatMetricHeight = (cm: Amount, unitSystem: UnitSystems) =>
  unitSystem === UnitSystems.IMPERIAL ? String(safeCmToFt(cm) ?? '') : `${roundTo(toNum(cm))} cm`;

export const ozToG = (ounces: Amount) => toNum(Number(ounces) / 0.035274);

/** Whether a weight in pounds or in kg can be a person's. */
export function isValidWeight(weight: number, unitSystem: UnitSystems) {
  const [lowest, highest] = bodyLimits.weight[unitSystem];
  return weight >= lowest && weight <= highest;
}

export const getDeviceUnitSystem = () =>
  deviceLocale.usesMetricSystem() ? UnitSystems.METRIC : UnitSystems.IMPERIAL;

/** A stored value as it is first shown in the given unit. */
export function convertFromMetric(unit: BodyUnit | undefined, value: Amount): BodyValue {
  if (!isImperial(unit) || !isNumeric(value)) return value;
  return unit === 'lb' ? Math.round(toNum(safeKgToLb(value))) : toFeetAndInches(value);
}

/** The whole number to show after switching to a metric unit. */
export function convertToMetric(unit: BodyUnit | undefined, value: BodyValue): number {
  if (isFeetAndInches(value)) return Math.round(ftInToCm(value.feet, value.inches));
  if (unit === 'kg') return Math.round(toNum(safeLbToKg(value)));
  // A height in feet and inches is an object, so a plain number can't be one.
  return unit === 'cm' ? 0 : Math.round(toNum(value));
}

/** What to store for a value shown in the given unit: as exact as it was typed. */
export function convertToMetricFromOldUnits(unit: BodyUnit | undefined, value: BodyValue): Amount {
  if (isFeetAndInches(value)) return ftInToCm(value.feet, value.inches);
  if (unit === 'lb') return safeLbToKg(value);
  return isImperial(unit) ? 0 : toNum(value);
}

const isNumeric = (value: Amount) => !Number.isNaN(Number(value));

const isImperial = (unit: BodyUnit | undefined) =>
  unit !== undefined && unitSystemByUnits[unit] === UnitSystems.IMPERIAL;

const isFeetAndInches = (value: BodyValue): value is FeetAndInches =>
  typeof value === 'object' && value !== null;
