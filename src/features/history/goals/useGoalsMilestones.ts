import { useSelector } from 'react-redux';
import type { GoalProgress } from '@/api/replies';
import type { ProgressMilestone } from '@/components';
import { GoalTypes } from '@/constants/goals';
import { UnitSystems } from '@/constants/units';
import { selectors } from '@/core/selectors';
import { max0 } from '@/utils/numbers';
import { metersDistanceToBig } from '@/utils/run/distances';
import { roundToUnitSystem } from '@/utils/unitConversion';

/** A goal as its bar shows it: how far it is filled, what stands at that place, and its milestones. */
export function useGoalsMilestones({
  type,
  progress,
  milestones = [],
}: GoalProgress): readonly [value: number, label: string, milestones: ProgressMilestone[]] {
  const units = useSelector(selectors.user.getUnitSystem);
  const start = milestones[0]?.value ?? 0;
  const isDistance = type === GoalTypes.DISTANCE;
  // The bar of a weight goes from left to right as well: it shows what is lost.
  const toPlace = (value: number) => (isDistance ? value : max0(start - value));
  const write = (value: number) =>
    isDistance ? metersDistanceToBig(value, units, 1) : String(roundToUnitSystem(value, units, 1));
  const unit = !isDistance ? '' : units === UnitSystems.IMPERIAL ? ' mi' : 'K';

  return [
    progress ? toPlace(progress) : 0,
    progress ? write(progress) : '',
    milestones.map(({ value }) => ({ value: toPlace(value), label: write(value) + unit })),
  ];
}
