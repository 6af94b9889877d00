import { LOWEST_HEALTHY_BMI } from '@/constants/health';
import { Genders } from '@/constants/user';
import { calculateBMI } from '@/utils/calculateBMI';

/** Kilograms, centimetres and years. */
export interface Figures {
  gender: Genders;
  age: number;
  height: number;
  weight: number;
  target_weight: number;
  workouts_per_week: number;
}

/** Light activity beside the training, from FAO/WHO/UNU, "Human energy requirements" (2004): 1.40 to 1.69. */
const activityLevel = 1.4;
/** Kilocalories in a kilogram of body weight: Wishnofsky (1958). */
const kcalPerKg = 7700;
/** Kilocalories that a runner's kilogram spends on a kilometre: Margaria et al. (1963). */
const kcalPerKgAndKm = 1;
const kmPerWorkout = 4;
/**
 * What a safe diet leaves out a day, and the most a week may take: NHLBI, "Clinical guidelines on obesity"
 * (1998).
 */
const dailyDeficit = 500;
const largestWeeklyLoss = 1;
/** Nobody is told to eat less: AHA/ACC/TOS guideline for the management of overweight (2013). */
const lowestIntake = { [Genders.FEMALE]: 1200, [Genders.MALE]: 1500 };

/** Not while people still grow, or weigh too little already. */
export function mayEatLess({ age, weight, height }: Pick<Figures, 'age' | 'weight' | 'height'>) {
  return age >= 18 && calculateBMI(weight, height) >= LOWEST_HEALTHY_BMI;
}

/** Kilocalories a day at rest: Mifflin and St Jeor (1990). */
function calculateBasalRate({ gender, age, height, weight }: Figures) {
  return 10 * weight + 6.25 * height - 5 * age + (gender === Genders.MALE ? 5 : -161);
}

/** What to eat a day for a given deficit, never below what is safe. */
export function calculateIntake(figures: Figures, deficit: number) {
  return Math.max(lowestIntake[figures.gender], calculateBasalRate(figures) * activityLevel - deficit);
}

/**
 * The weight at the end of each week, the present one first, and the number of days until the target. A
 * lighter body needs less, so each week is computed from the weight before it.
 */
export function predictWeight(figures: Figures) {
  const weights = [figures.weight];
  let days = 0;
  for (let weight = figures.weight; weight > figures.target_weight; ) {
    const loss = calculateWeeklyLoss({ ...figures, weight });
    const left = weight - figures.target_weight;
    days += Math.ceil(7 * Math.min(1, left / loss));
    weight = left <= loss ? figures.target_weight : weight - loss;
    weights.push(weight);
  }
  return { weights, days };
}

function calculateWeeklyLoss(figures: Figures) {
  const needed = calculateBasalRate(figures) * activityLevel;
  const fromFood = Math.max(0, needed - calculateIntake(figures, dailyDeficit)) * 7;
  const fromRunning = figures.workouts_per_week * kmPerWorkout * kcalPerKgAndKm * figures.weight;
  return Math.min(largestWeeklyLoss, (fromFood + fromRunning) / kcalPerKg);
}
