import { addDays } from 'date-fns';
import type { SurveySummary } from '@/records/user';
import { localDay } from '../frame/localDay';
import { calculateBmi, calculateIntake, type Figures, predictWeight } from './predictWeight';

/** What a person's figures promise, as the summary screen shows it. */
export function summarizeAnswers(figures: Figures, now: Date): SurveySummary {
  const { weights, days } = predictWeight(figures);
  const [first = figures.weight, second = first] = weights;
  return {
    client_age: figures.age,
    client_weight: figures.weight,
    weight_in_kg: figures.weight,
    height_in_cm: figures.height,
    desired_weight_in_kg: figures.target_weight,
    bmi: round(calculateBmi(figures), 1),
    weight_loss_week_1: round(first - second, 2),
    by_when_date: localDay(addDays(now, days)),
    optimal_calorie_intake: toIntakeRange(figures, 500, 250),
    lowest_calorie_intake: toIntakeRange(figures, 1000, 750),
  };
}

function toIntakeRange(figures: Figures, largestDeficit: number, smallestDeficit: number) {
  return {
    from: round(calculateIntake(figures, largestDeficit), -1),
    to: round(calculateIntake(figures, smallestDeficit), -1),
  };
}

function round(value: number, digits: number) {
  return Math.round(value * 10 ** digits) / 10 ** digits;
}
