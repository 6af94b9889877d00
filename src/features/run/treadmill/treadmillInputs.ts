import { TreadmillDataMetricTypes, type TreadmillInput } from '@/constants/treadmillEntry';
import { UnitSystems } from '@/constants/units';
import type { RawMetricsPatch } from '@/records/run';
import { getTimePartsFromSeconds, padTime, type TimeParts } from '@/utils/durations';
import { toNum } from '@/utils/numbers';
import { metersDistanceToBig, metersDistanceToSmall } from '@/utils/run/distances';
import { getPaceMinsSecs } from '@/utils/run/pace';

/*
 * The form on which a runner types in what a treadmill has shown. Each figure has its list of field texts: three for
 * the time, one for the others. A pace is written "6.05": minutes, a point and two digits of seconds.
 */

const { TIME, DISTANCE, PACE, ELEVATION, CALORIES } = TreadmillDataMetricTypes;

type FieldTexts = readonly string[];

const metresOfMile = 1609.344;
const metresOfFoot = 0.3048;

/** The figure in the units in which runs are kept, under its name. What can't be read is 0. */
export function treadmillInputToRawMetric(
  type: TreadmillDataMetricTypes,
  texts: FieldTexts,
  unitSystem: UnitSystems | undefined,
): RawMetricsPatch {
  const [text = ''] = texts;
  const isImperial = unitSystem === UnitSystems.IMPERIAL;
  const distance = isImperial ? metresOfMile : 1000;
  const secondsForIt = type === PACE ? readPace(text) : 0;
  const figures = {
    [TIME]: toSeconds(texts),
    [DISTANCE]: toNum(text) * distance,
    [PACE]: secondsForIt > 0 ? distance / secondsForIt : 0,
    [ELEVATION]: toNum(text) * (isImperial ? metresOfFoot : 1),
    [CALORIES]: toNum(text),
  };
  return { [type]: figures[type] };
}

/** The texts with which the form opens. */
export function formatTreadmillInputValue(
  type: TreadmillDataMetricTypes,
  value = 0,
  unitSystem: UnitSystems | undefined,
): string[] {
  switch (type) {
    case TIME: {
      const { hrs, mins, secs } = getTimePartsFromSeconds(value);
      return [padTime(hrs), padTime(mins), padTime(secs)];
    }
    case DISTANCE:
      return [value ? metersDistanceToBig(value, unitSystem) : '0.00'];
    case PACE:
      return [writePace(getPaceMinsSecs(value, unitSystem))];
    case ELEVATION:
      return [String(metersDistanceToSmall(value, unitSystem))];
    default:
      return [String(value)];
  }
}

/** The pace that follows from a new time or distance, unless one of them is still missing. */
export function calculatePaceFromInputs(
  values: Readonly<Partial<Record<TreadmillDataMetricTypes, FieldTexts>>>,
  changedType: TreadmillDataMetricTypes,
): string | undefined {
  if (changedType !== TIME && changedType !== DISTANCE) return undefined;
  const seconds = toSeconds(values[TIME] ?? []);
  const distance = toNum(values[DISTANCE]?.[0]);
  return seconds && distance ? writePace(getTimePartsFromSeconds(seconds / distance)) : undefined;
}

/** Tidies a field that has been left. */
export function validateTreadmillInputOnBlur(
  type: TreadmillDataMetricTypes,
  texts: FieldTexts,
  inputs: readonly Pick<TreadmillInput, 'isDecimal'>[],
  index: number,
  unitSystem: UnitSystems | undefined,
): string {
  const text = cleanNumber(texts[index] ?? '');
  if (!toNum(text)) return inputs[index]?.isDecimal ? '0.00' : '0';
  switch (type) {
    case PACE:
      return tidyPace(text);
    case TIME:
      return index > 0 && toNum(text) > 59 ? '59' : padTime(text);
    case DISTANCE:
      return String(Math.min(toNum(text), unitSystem === UnitSystems.IMPERIAL ? 600 : 999.99));
    case ELEVATION:
      return String(Math.min(toNum(text), 999_999.99));
    default:
      return text;
  }
}

const toSeconds = ([hours, minutes, seconds]: FieldTexts) =>
  toNum(hours ?? 0) * 3600 + toNum(minutes ?? 0) * 60 + toNum(seconds ?? 0);

/** The digits behind the point are a number of seconds: "5.3" is 5 minutes and 3 seconds. */
function readPace(text: string) {
  const [minutes, seconds] = text.split('.');
  return toSeconds(['0', minutes ?? '0', seconds ?? '0']);
}

const writePace = ({ hrs, mins, secs }: TimeParts) =>
  hrs || mins || secs ? `${hrs * 60 + mins}.${padTime(secs)}` : '0.00';

/** No sign, a point for the comma, and only the first of several points. */
function cleanNumber(text: string) {
  const [whole = '', ...rest] = text.replaceAll('-', '').replaceAll(',', '.').trim().split('.');
  const decimals = rest.join('');
  return decimals ? `${whole || 0}.${decimals}` : whole;
}

/** Somebody who leaves out the point has typed two digits of minutes and then the seconds. */
function tidyPace(text: string) {
  const [minutes = '', seconds] = text.split('.');
  if (seconds !== undefined) return `${minutes}.${padTime(seconds)}`;
  return `${text.slice(0, 2)}.${padTime(Math.min(toNum(text.slice(2, 6)), 59))}`;
}
