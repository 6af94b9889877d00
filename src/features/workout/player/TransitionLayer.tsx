import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useRunFigure } from '@/features/run/freeRun/useRunFigure';
import { theme } from '@/theme/theme';
import { getTimeFromSeconds } from '@/utils/durations';
import { getExerciseDisplayValue } from '@/utils/plan/getExerciseDisplayValue';
import { readWayLeft } from './ExerciseTarget';
import { getSecondsLeft } from './getSecondsLeft';
import { LargeFigure } from './LargeFigure';
import { WORKOUT_DISPLAY_OFFSET } from './playerLayout';

/** Says for a moment how long, how far or how often the next exercise is to be done. */
export function TransitionLayer() {
  const { started, paused, transitioning } = useSelector(selectors.workouts.getWorkoutStatus);
  const isStanding = paused || !started;
  const isShown = transitioning && !isStanding;
  const target = useRunFigure(readTarget, isShown);
  const presence = useAnimatedStyle(() => {
    if (isStanding) return { opacity: 0 };
    return { opacity: withTiming(isShown ? 1 : 0, { duration: isShown ? 500 : 250 }) };
  });
  return (
    <Animated.View aria-hidden={!isShown} role="status" style={[styles.layer, presence]}>
      <LargeFigure colorKey="grey0" value={target} />
    </Animated.View>
  );
}

function readTarget(state: RootState): string {
  const exercise = selectors.workouts.getCurrentExercise(state);
  if (exercise?.duration) return getTimeFromSeconds(getSecondsLeft(state), true);
  if (exercise?.distance) return readWayLeft(state, exercise.distance);
  return getExerciseDisplayValue(exercise) ?? '';
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingTop: WORKOUT_DISPLAY_OFFSET,
    backgroundColor: theme.colors.overlay,
    pointerEvents: 'none',
  },
});
