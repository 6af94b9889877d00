import { useSelector } from 'react-redux';
import type { GoalProgress } from '@/api/replies';
import type { ProgressMilestone } from '@/components';
import { GoalTypes } from '@/constants/goals';
import { UnitSystems } from '@/constants/units';
import { selectors } from '@/core/selectors';
import { max0 } from '@/utils/numbers';
import { metersDistanceToBig } from '@/utils/run/distances';
import { roundToUnitSystem } from '@/utils/unitConversion';

/** What the bar of a goal shows: how far it is filled, the label at that place, and the milestones. */
export function useGoalsMilestones({
  type,
  progress,
  milestones = [],
}: GoalProgress): readonly [value: number, label: string, milestones: ProgressMilestone[]] {
  const units = useSelector(selectors.user.getUnitSystem);
  const start = milestones[0]?.value ?? 0;
  const isDistance = type === GoalTypes.DISTANCE;
  // A weight goes down, but its bar is filled from left to right, too: it shows how much is lost.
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
