import { now } from '@zuroruride/ru-duzav/time';
import { differenceInMonths } from 'date-fns';
import type { UnitSystems } from '@/constants/units';
import type { SurveySummary } from '@/records/user';
import { parseDateOrISO } from '@/utils/dates';
import { appendWeightUnitSystem, roundToUnitSystem } from '@/utils/unitConversion';

type Forecast = Pick<SurveySummary, 'client_weight' | 'weight_loss_week_1' | 'by_when_date'>;

/** What the summary promises, in the person's units. It is rounded first, so that the texts add up. */
export function predictFirstMonths(summary: Forecast | null | undefined, unitSystem: UnitSystems) {
  const firstWeek = roundToUnitSystem(summary?.weight_loss_week_1, unitSystem) || 0;
  const weight = roundToUnitSystem(summary?.client_weight, unitSystem) || 0;
  const write = (value: number) => appendWeightUnitSystem(value, unitSystem);
  return {
    months: countMonthsUntil(summary?.by_when_date),
    loss: write(3 * firstWeek),
    startWeight: write(weight),
    endWeight: write(weight - 3 * firstWeek),
    firstWeek: write(firstWeek),
  };
}

/** At least one, also for a date that can't be read. */
const countMonthsUntil = (date = '') => Math.max(differenceInMonths(parseDateOrISO(date), now()) || 0, 1);
