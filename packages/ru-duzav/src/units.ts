export const UnitTypes = { imperial: 'imperial', metric: 'metric' } as const;

/** Every unit system but the imperial one counts as metric. */
export type UnitSystem = string | null | undefined;

/** A number, or a text that holds one, such as "70.5". */
export type Amount = number | string | null | undefined;

export interface FeetAndInches {
  feet: number;
  /** 0 to 12: just below 6 feet is "5 feet 12", not "6 feet 0". */
  inches: number;
}

/** A translator that knows the "units" texts. */
export type Translate = (key: string) => string;

const centimetresPerFoot = 30.48;
const ouncesPerMillilitre = 0.0338;
const gramsPerOunce = 28.35;
const glucoseFactor = 18;

/** Rounds a number; whatever is not a number gives 0. */
export const toFixedFloat = (value: unknown, decimals = 1) =>
  typeof value === 'number' && !Number.isNaN(value) ? Number(value.toFixed(decimals)) : 0;

export const lbToKg = (lb: Amount, decimals = 1) => toFixedFloat(Number(lb) * 0.4535924, decimals);
export const kgToLb = (kg: Amount, decimals = 1) => toFixedFloat(Number(kg) * 2.20462262185, decimals);

export const ftToCm = (feet: Amount) => toFixedFloat(Number(feet) * centimetresPerFoot, 2);
export const ftInToCm = (feet: number, inches?: number | null) =>
  toFixedFloat((feet + (inches || 0) / 12) * centimetresPerFoot, 2);
export const cmToFt = (cm: Amount) => toFixedFloat(Number(cm) * 0.0328084, 1);

export function convertCmToFeetAndInches(cm: Amount): FeetAndInches {
  const totalFeet = Number(cm) / centimetresPerFoot;
  if (Number.isNaN(totalFeet)) return { feet: 0, inches: 0 };
  const feet = Math.floor(totalFeet);
  return { feet, inches: Math.round((totalFeet - feet) * 12) };
}

export const gToOz = (grams: Amount) => toFixedFloat(Number(grams) / gramsPerOunce, 1);
export const mlToOz = (ml: Amount, decimals = 1) => toFixedFloat(Number(ml) * ouncesPerMillilitre, decimals);
export const ozToml = (ounces: Amount, decimals = 1) =>
  toFixedFloat(Number(ounces) / ouncesPerMillilitre, decimals);

export const glucoseToImperialUnits = (mmolPerLitre: Amount, decimals = 3) =>
  toFixedFloat(Number(mmolPerLitre) * glucoseFactor, decimals);
export const glucoseToMetricUnits = (mgPerDecilitre: Amount, decimals = 3) =>
  toFixedFloat(Number(mgPerDecilitre) / glucoseFactor, decimals);

const isImperial = (unitSystem: UnitSystem) => unitSystem === UnitTypes.imperial;

export const toNumericHeightUnits = (cm: number, unitSystem: UnitSystem) =>
  isImperial(unitSystem) ? Math.round(cmToFt(cm) * 10) / 10 : Math.round(cm);

export const toNumericWeightUnits = (kg: number, unitSystem: UnitSystem) =>
  Math.round(isImperial(unitSystem) ? kgToLb(kg) : kg);

export const toNumericLiquidUnits = (ml: number, unitSystem: UnitSystem, decimals = 1) =>
  toFixedFloat(isImperial(unitSystem) ? mlToOz(ml) : ml, decimals);

export const getUnit = (unitSystem: UnitSystem, t: Translate) =>
  t(isImperial(unitSystem) ? 'units:lb' : 'units:kg');

export const getLiquidUnit = (unitSystem: UnitSystem, t: Translate) =>
  t(isImperial(unitSystem) ? 'units:oz' : 'units:ml');

export const toWeightUnits = (kg: number, unitSystem: UnitSystem, t: Translate) =>
  `${toNumericWeightUnits(kg, unitSystem)} ${getUnit(unitSystem, t)}`;

export const prettyWeight = (kg: number, unitSystem: UnitSystem, t: Translate) =>
  toWeightUnits(kg > 0 ? Math.round(kg * 10) / 10 : 0, unitSystem, t);
