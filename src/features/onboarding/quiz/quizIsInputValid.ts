import type { Amount } from '@zuroruride/ru-duzav';
import {
  AGE_INPUT_QUESTION,
  HEIGHT_INPUT_QUESTION,
  TARGET_WEIGHT_INPUT_QUESTION,
  WEIGHT_INPUT_QUESTION,
} from '@/constants/quiz';
import { UnitSystems } from '@/constants/units';
import { bodyLimits } from '@/constants/user';
import { isValidWeight } from '@/utils/unitConversion';

type TypedValue = Amount | { feet?: Amount; inches?: Amount };

const { age, height } = bodyLimits;

/** Whether a figure, as it stands in its field, can be a person's. */
export function quizIsInputValid(question: string, value: TypedValue, unitSystem: UnitSystems): boolean {
  const isImperialHeight = question === HEIGHT_INPUT_QUESTION && unitSystem === UnitSystems.IMPERIAL;
  if (typeof value === 'object' && value !== null) {
    const [feet, inches] = [toWhole(value.feet), toWhole(value.inches)];
    return isImperialHeight && isWithin(feet, height.imperial) && isWithin(inches, [0, 12]);
  }
  const figure = value === '' || value === null ? Number.NaN : Number(value);
  switch (question) {
    case WEIGHT_INPUT_QUESTION:
    case TARGET_WEIGHT_INPUT_QUESTION:
      return isValidWeight(figure, unitSystem);
    case AGE_INPUT_QUESTION:
      return isWithin(figure, age);
    case HEIGHT_INPUT_QUESTION:
      return !isImperialHeight && isWithin(figure, height.metric);
    default:
      return false;
  }
}

const toWhole = (part: Amount) => Number.parseInt(String(part), 10);

const isWithin = (figure: number, [lowest, highest]: readonly [number, number]) =>
  figure >= lowest && figure <= highest;
