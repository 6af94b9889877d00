import { ftInToCm } from '@zuroruride/ru-duzav';
import { UnitSystems, weightUnitsByType } from '@/constants/units';
import { bodyLimits, type PickedProfileData } from '@/constants/user';
import type { UserInfo } from '@/records/user';
import { roundTo, toNum } from '@/utils/numbers';
import { roundToUnitSystem, safeKgToLb, safeLbToKg, toFeetAndInches } from '@/utils/unitConversion';

/*
 * The wheels on which people set their age, height and weight. The profile is in years, cm and kg, but the wheels are
 * in the person's units.
 */

interface PickerOption {
  value: string;
}

const { age, height, weight } = bodyLimits;
/** In kg, and above every weight. While the person's weight is unknown, their target weight has no other limit. */
const noBound = weight.metric[1] + 1;

/** The options of each wheel. A target weight has to be below `bound`, the person's weight in kg. */
export function getUserProfileDataPickerOptions(
  type: PickedProfileData,
  unitSystem: UnitSystems = UnitSystems.METRIC,
  bound = noBound,
): PickerOption[][] {
  const isImperial = unitSystem === UnitSystems.IMPERIAL;
  if (type === 'age') return [numbers(...age)];
  if (type === 'height') {
    return isImperial
      ? [numbers(...height.imperial), numbers(0, 11)]
      : [numbers(...height.metric), [{ value: 'cm' }]];
  }
  const [from, to] = weight[unitSystem];
  const below = isImperial ? Math.floor(safeKgToLb(bound)) : Math.ceil(bound);
  const highest = type === 'weight' ? to : Math.max(below - 1, from);
  return [numbers(from, highest), tenths, [{ value: weightUnitsByType[unitSystem] }]];
}

/** What one step of each wheel means, for people who use a screen reader. */
export function getWheelSteps(type: PickedProfileData, unitSystem: UnitSystems): string[] {
  if (type === 'age') return [];
  if (type === 'height') return unitSystem === UnitSystems.IMPERIAL ? ['ft', 'in'] : ['cm'];
  const unit = weightUnitsByType[unitSystem];
  return [unit, `0.1 ${unit}`];
}

/** Where each wheel stands before it is turned. The wheel may not offer that value. */
export function getUserProfileDataPickerInitialValue(
  type: PickedProfileData,
  data: Partial<Pick<UserInfo, PickedProfileData>>,
  unitSystem: UnitSystems = UnitSystems.METRIC,
): string[] {
  const figure = data[type] || 0;
  if (type === 'age') return [String(figure)];
  if (type === 'height') {
    const { feet, inches } = toFeetAndInches(figure);
    return unitSystem === UnitSystems.IMPERIAL
      ? [String(feet), String(inches)]
      : [String(Math.round(figure)), 'cm'];
  }
  const [whole = '', tenth = ''] = roundToUnitSystem(figure, unitSystem, 1).toFixed(1).split('.');
  return [whole, `.${tenth}`, weightUnitsByType[unitSystem]];
}

/** The figure that the wheels show, in cm, kg or years. */
export function getUserProfileDataValueFromPickerValues(
  type: PickedProfileData,
  picked: readonly string[],
  unitSystem: UnitSystems,
): number {
  const isImperial = unitSystem === UnitSystems.IMPERIAL;
  const [first = 0, second = 0] = picked.map((text) => toNum(text));
  if (type === 'age') return first;
  if (type === 'height') return isImperial ? ftInToCm(first, second) : first;
  // The wheels can also show 300.9 kg, but 300 kg is the limit.
  const figure = Math.min(roundTo(first + second, 1), weight[unitSystem][1]);
  return isImperial ? safeLbToKg(figure) : figure;
}

/** The option that comes closest to this value. The value itself may not be offered. */
export function findNearestOption(options: readonly PickerOption[], text = '') {
  const distanceOf = ({ value }: PickerOption) => Math.abs(toNum(value) - toNum(text));
  return options.reduce((nearest, option) => (distanceOf(option) < distanceOf(nearest) ? option : nearest))
    .value;
}

const numbers = (from: number, to: number): PickerOption[] =>
  Array.from({ length: to - from + 1 }, (_, index) => ({ value: String(from + index) }));

const tenths: PickerOption[] = numbers(0, 9).map(({ value }) => ({ value: `.${value}` }));
