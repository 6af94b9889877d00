import { useEffect } from 'react';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { Text } from '@/components';
import { joinLabels } from '@/components/listItems/joinLabels';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useRunFigure } from '@/features/run/freeRun/useRunFigure';
import { theme } from '@/theme/theme';
import { getTimeFromSeconds } from '@/utils/durations';
import { readWayLeft } from './ExerciseTarget';
import { getExerciseDisplayValue } from './getExerciseDisplayValue';
import { getSecondsLeft } from './getSecondsLeft';
import { LargeFigure } from './LargeFigure';
import { WORKOUT_DISPLAY_OFFSET } from './playerLayout';

/**
 * Shows for a moment how long, how far or how often the next exercise is to be done. People who can't see it hear the
 * exercise's name, too.
 */
export function TransitionLayer() {
  const { started, paused, transitioning } = useSelector(selectors.workouts.getWorkoutStatus);
  const isStanding = paused || !started;
  const isShown = transitioning && !isStanding;
  const target = useRunFigure(readTarget, isShown);
  const { name, title } = useSelector(selectors.workouts.getCurrentExercise) ?? {};
  const introduction = isShown ? joinLabels(name ?? title, target) : '';
  useEffect(() => {
    // Browsers read out a status by themselves. On a phone, the screen reader has to be told.
    if (introduction) AccessibilityInfo.announceForAccessibility(introduction);
  }, [introduction]);
  const presence = useAnimatedStyle(() => {
    if (isStanding) return { opacity: 0 };
    return { opacity: withTiming(isShown ? 1 : 0, { duration: isShown ? 500 : 250 }) };
  });
  return (
    <>
      <Animated.View aria-hidden style={[styles.layer, presence]}>
        <LargeFigure colorKey="grey0" value={target} />
      </Animated.View>
      <Text role="status" style={styles.unseen}>
        {introduction}
      </Text>
    </>
  );
}

function readTarget(state: RootState): string {
  const exercise = selectors.workouts.getCurrentExercise(state);
  if (exercise?.duration) return getTimeFromSeconds(getSecondsLeft(state), true);
  if (exercise?.distance) return readWayLeft(state, exercise.distance);
  return getExerciseDisplayValue(exercise, selectors.user.getUnitSystem(state)) ?? '';
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingTop: WORKOUT_DISPLAY_OFFSET,
    backgroundColor: theme.colors.overlay,
    pointerEvents: 'none',
  },
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
