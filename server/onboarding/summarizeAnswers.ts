import { addDays } from 'date-fns';
import type { SurveySummary } from '@/records/user';
import { calculateBMI } from '@/utils/calculateBMI';
import { localDay } from '../frame/localDay';
import { calculateIntake, type Figures, mayEatLess, predictWeight } from './predictWeight';

/** What a person's figures promise, as the summary screen shows it. */
export function summarizeAnswers(figures: Figures, now: Date): SurveySummary {
  // Running alone takes years, so nothing is promised to people who aren't to eat less.
  const target_weight = mayEatLess(figures) ? figures.target_weight : figures.weight;
  const { weights, days } = predictWeight({ ...figures, target_weight });
  const [first = figures.weight, second = first] = weights;
  return {
    client_age: figures.age,
    client_weight: figures.weight,
    weight_in_kg: figures.weight,
    height_in_cm: figures.height,
    desired_weight_in_kg: figures.target_weight,
    bmi: round(calculateBMI(figures.weight, figures.height), 1),
    weight_loss_week_1: round(first - second, 2),
    by_when_date: localDay(addDays(now, days)),
    optimal_calorie_intake: toIntakeRange(figures, 500, 250),
    lowest_calorie_intake: toIntakeRange(figures, 1000, 750),
  };
}

/** Undefined for people who aren't to eat less: it is what to eat for a loss of weight. */
function toIntakeRange(figures: Figures, largestDeficit: number, smallestDeficit: number) {
  if (!mayEatLess(figures)) return undefined;
  return {
    from: round(calculateIntake(figures, largestDeficit), -1),
    to: round(calculateIntake(figures, smallestDeficit), -1),
  };
}

function round(value: number, digits: number) {
  return Math.round(value * 10 ** digits) / 10 ** digits;
}
