import type { Amount } from '@zuroruride/ru-duzav';
import {
  AGE_INPUT_QUESTION,
  HEIGHT_INPUT_QUESTION,
  TARGET_WEIGHT_INPUT_QUESTION,
  unitsByQuestionAndType,
  WEIGHT_INPUT_QUESTION,
} from '@/constants/quiz';
import { UnitSystems } from '@/constants/units';
import { bodyLimits } from '@/constants/user';

type TypedValue = Amount | { feet?: Amount; inches?: Amount };

/** The lowest and the highest figure that can be a person's. For a height in feet and inches, only the feet. */
function findLimits(question: string, unitSystem: UnitSystems): readonly [number, number] | undefined {
  switch (question) {
    case WEIGHT_INPUT_QUESTION:
    case TARGET_WEIGHT_INPUT_QUESTION:
      return bodyLimits.weight[unitSystem];
    case AGE_INPUT_QUESTION:
      return bodyLimits.age;
    case HEIGHT_INPUT_QUESTION:
      return bodyLimits.height[unitSystem];
    default:
      return undefined;
  }
}

const inchesLimits = [0, 12] as const;

/** Whether a figure, as it stands in its field, can be a person's. */
export function quizIsInputValid(question: string, value: TypedValue, unitSystem: UnitSystems): boolean {
  const limits = findLimits(question, unitSystem);
  if (!limits) return false;
  const isImperialHeight = question === HEIGHT_INPUT_QUESTION && unitSystem === UnitSystems.IMPERIAL;
  if (typeof value === 'object' && value !== null) {
    const [feet, inches] = [toWhole(value.feet), toWhole(value.inches)];
    return isImperialHeight && isWithin(feet, limits) && isWithin(inches, inchesLimits);
  }
  const figure = value === '' || value === null ? Number.NaN : Number(value);
  return !isImperialHeight && isWithin(figure, limits);
}

/**
 * Says which figures are possible, in the unit of the field: "120–300 cm". `highestTarget` is the person's weight:
 * nobody's target lies above it.
 */
export function nameLimits(question: string, unitSystem: UnitSystems, highestTarget?: number): string {
  const [lowest, highest] = findLimits(question, unitSystem) ?? [];
  const unit = unitsByQuestionAndType[question]?.[unitSystem] ?? '';
  const limits = `${lowest}–${highestTarget ?? highest} ${unit}`.trim();
  return unit === 'ft' ? `${limits}, ${inchesLimits.join('–')} in` : limits;
}

const toWhole = (part: Amount) => Number.parseInt(String(part), 10);

const isWithin = (figure: number, [lowest, highest]: readonly [number, number]) =>
  figure >= lowest && figure <= highest;
