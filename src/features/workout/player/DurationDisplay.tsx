import { memo, useEffect } from 'react';
import { Easing, ReduceMotion, type SharedValue, withTiming } from 'react-native-reanimated';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { getTimeFromSeconds } from '@/utils/durations';
import { CardValue } from './CardValue';
import { getSecondsLeft } from './getSecondsLeft';

interface DurationDisplayProps {
  /** Seconds. */
  duration: number;
  isActive: boolean;
  fill: SharedValue<number>;
}

/** Counts down, and lets the card fill over the time that is left. */
export const DurationDisplay = memo(function DurationDisplay({
  duration,
  isActive,
  fill,
}: DurationDisplayProps) {
  const { getState } = useStore<RootState>();
  const { stopped } = useSelector(selectors.workouts.getWorkoutStatusIf(isActive));
  const endTime = useSelector((state: RootState) =>
    isActive ? selectors.workouts.getCurrentExerciseEndTime(state) : undefined,
  );
  const time = useSelector((state: RootState) =>
    getTimeFromSeconds(isActive ? getSecondsLeft(state) : duration),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: with another end there is another time left.
  useEffect(() => {
    if (!isActive) return;
    const left = getSecondsLeft(getState());
    if (stopped) {
      const share = 1 - left / Math.max(duration, 1);
      fill.modify((shown) => {
        'worklet';
        return Math.max(shown, share) as typeof shown;
      });
    } else {
      const timing = { duration: left * 1000, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
      fill.value = withTiming(1, timing);
    }
  }, [isActive, stopped, endTime, duration, fill, getState]);

  return <CardValue isActive={isActive} value={time} />;
});
