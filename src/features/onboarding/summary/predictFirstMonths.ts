import { now } from '@zuroruride/ru-duzav/time';
import { differenceInMonths } from 'date-fns';
import type { UnitSystems } from '@/constants/units';
import type { SurveySummary } from '@/records/user';
import { parseDateOrISO } from '@/utils/dates';
import { appendWeightUnitSystem, roundToUnitSystem } from '@/utils/unitConversion';

type Forecast = Pick<SurveySummary, 'client_weight' | 'weight_loss_week_1' | 'by_when_date'> &
  Partial<Pick<SurveySummary, 'desired_weight_in_kg'>>;

/**
 * What the summary promises, in the person's units. Undefined if they don't want to weigh less. The figures are rounded
 * before they are added up, so that the sums on the screen are right.
 */
export function predictFirstMonths(summary: Forecast | null | undefined, unitSystem: UnitSystems) {
  if (!summary) return undefined;
  const { client_weight, desired_weight_in_kg = 0, weight_loss_week_1, by_when_date } = summary;
  const round = (kilograms: number, decimals = 0) => roundToUnitSystem(kilograms, unitSystem, decimals) || 0;
  const weight = round(client_weight);
  const wanted = weight - round(desired_weight_in_kg);
  // "You can lose 0 kg" is no promise: a light person's first week is told more precisely.
  const firstWeek = Math.min(round(weight_loss_week_1) || round(weight_loss_week_1, 1), wanted);
  if (firstWeek <= 0) return undefined;

  const loss = Math.min(3 * firstWeek, wanted);
  const write = (value: number) => appendWeightUnitSystem(Math.round(value * 10) / 10, unitSystem);
  return {
    months: countMonthsUntil(by_when_date),
    loss: write(loss),
    startWeight: write(weight),
    endWeight: write(weight - loss),
    firstWeek: write(firstWeek),
  };
}

/** At least one, also for a date that can't be read. */
const countMonthsUntil = (date = '') => Math.max(differenceInMonths(parseDateOrISO(date), now()) || 0, 1);
