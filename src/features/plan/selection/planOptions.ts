import { PlanCardButtons } from '@/constants/plan';
import type { TextKey } from '@/locales';

type Translate = (key: TextKey) => string;

const start = (translate: Translate) => ({ value: translate('freeRun:start'), key: PlanCardButtons.START });

/** The buttons on the card of a training plan. The plan that the person follows already can't be started. */
export const getPlanCardOptions = (isSelected: boolean, translate: Translate) => [
  { value: translate('workoutsFullPlan:view'), key: PlanCardButtons.VIEW },
  ...(isSelected ? [] : [start(translate)]),
];

/** The buttons on the page that describes a training plan. */
export const getPlanDescriptionOptions = (isCurrent: boolean, translate: Translate) => [
  { value: translate('common:back'), key: PlanCardButtons.BACK },
  ...(isCurrent ? [] : [start(translate)]),
];
