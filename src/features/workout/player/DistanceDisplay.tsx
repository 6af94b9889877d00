import { memo, useEffect } from 'react';
import { type SharedValue, withTiming } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useRunFigure } from '@/features/run/freeRun/useRunFigure';
import { useForeground } from '@/hooks/useForeground';
import { CardValue } from './CardValue';
import { formatWay } from './formatWay';

interface DistanceDisplayProps {
  /** Metres. */
  targetDistance: number;
  isActive: boolean;
  fill: SharedValue<number>;
}

/** Counts the distance up, and fills the card in the same proportion. Before the start, it shows the whole distance. */
export const DistanceDisplay = memo(function DistanceDisplay({
  targetDistance,
  isActive,
  fill,
}: DistanceDisplayProps) {
  const { started } = useSelector(selectors.workouts.getWorkoutStatusIf(isActive));
  const distance = useRunFigure(
    (state: RootState) =>
      started ? selectors.location.getCurrentTrackablesMetrics(state).distance : targetDistance,
    useForeground(),
  );
  const unitSystem = useSelector(selectors.user.getUnitSystem);
  useEffect(() => {
    if (started) fill.value = withTiming(distance / Math.max(targetDistance, 1), { duration: 100 });
  }, [started, distance, targetDistance, fill]);
  return <CardValue isActive={isActive} value={formatWay(distance, unitSystem)} />;
});
