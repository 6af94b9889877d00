import { useSelector } from 'react-redux';
import type { GoalProgress } from '@/api/replies';
import { GoalMilestoneStatus, GoalTypes } from '@/constants/goals';
import { distanceUnitsByType, type UnitSystems } from '@/constants/units';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { formatWithLocale } from '@/utils/dateTexts';
import { max0 } from '@/utils/numbers';
import { metersDistanceToBig } from '@/utils/run/distances';
import { formatMetricWeight } from '@/utils/unitConversion';

const { PENDING, COMPLETED } = GoalMilestoneStatus;

/** The texts for a goal: a title with a line below it, and two lines at the foot. Any of them may be undefined. */
export function useTransformGoalData({ type, progress, target, target_date, milestones }: GoalProgress) {
  const t = useText('goals');
  const units = useSelector(selectors.user.getUnitSystem);
  const isDistance = type === GoalTypes.DISTANCE;
  const write = isDistance ? writeDistance : writeWeight;
  const writeWayTo = (value: number) => write(max0(isDistance ? value - progress : progress - value), units);

  const title = () =>
    isDistance
      ? t('distanceRan', { amount: write(progress, units) })
      : t('weightLost', { amount: write((milestones?.[0]?.value ?? 0) - progress, units) });

  const wayToNext = () => {
    const next = milestones?.find(({ status }) => status === PENDING);
    if (isDistance) return t('distanceLeft', { amount: next ? writeWayTo(next.value) : write(0, units) });
    return next && t('weightLeft', { amount: writeWayTo(next.value) });
  };

  const milestonesDone = (all: readonly { status: string }[]) => {
    const done = all.filter(({ status }) => status === COMPLETED);
    // The first milestone is the start, which doesn't have to be reached. So it isn't counted.
    return t('nOfMMilestonesDone', { n: max0(done.length - 1), m: max0(all.length - 1) });
  };

  const date = formatWithLocale(target_date, 'MMMM yyyy');
  return [
    typeof progress === 'number' ? title() : undefined,
    milestones && wayToNext(),
    milestones && milestonesDone(milestones),
    date && t('leftUntil', { amount: writeWayTo(target), date }),
  ] as const;
}

const writeDistance = (metres: number, units: UnitSystems) =>
  `${metersDistanceToBig(metres, units, 1)} ${distanceUnitsByType[units]}`;

const writeWeight = (kilograms: number, units: UnitSystems) => formatMetricWeight(kilograms, units, 1);
