import type { Amount } from '@zuroruride/ru-duzav';
import {
  AGE_INPUT_QUESTION,
  HEIGHT_INPUT_QUESTION,
  TARGET_WEIGHT_INPUT_QUESTION,
  WEIGHT_INPUT_QUESTION,
} from '@/constants/quiz';
import { UnitSystems } from '@/constants/units';
import { isValidWeight } from '@/utils/unitConversion';

type TypedValue = Amount | { feet?: Amount; inches?: Amount };

/** Whether a figure, as it stands in its field, can be a person's. */
export function quizIsInputValid(question: string, value: TypedValue, unitSystem: UnitSystems): boolean {
  const isImperialHeight = question === HEIGHT_INPUT_QUESTION && unitSystem === UnitSystems.IMPERIAL;
  if (typeof value === 'object' && value !== null) {
    return isImperialHeight && isWithin(toWhole(value.feet), 3, 8) && isWithin(toWhole(value.inches), 0, 12);
  }
  const figure = value === '' || value === null ? Number.NaN : Number(value);
  switch (question) {
    case WEIGHT_INPUT_QUESTION:
    case TARGET_WEIGHT_INPUT_QUESTION:
      return isValidWeight(figure, unitSystem);
    case AGE_INPUT_QUESTION:
      return isWithin(figure, 14, 120);
    case HEIGHT_INPUT_QUESTION:
      return !isImperialHeight && isWithin(figure, 120, 300);
    default:
      return false;
  }
}

const toWhole = (part: Amount) => Number.parseInt(String(part), 10);

const isWithin = (figure: number, lowest: number, highest: number) => figure >= lowest && figure <= highest;
