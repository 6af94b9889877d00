import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { springAnimationSnappy } from '@/constants/springs';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { getSectionsItemTotalIndex } from '../sections';

/** How many of the exercises lie behind the runner. */
export function WorkoutProgress({ pause }: { pause: SharedValue<number> }) {
  const share = useSelector((state: RootState) => {
    const { workout = [], length = 0 } = selectors.workouts.getCurrentWorkout(state) ?? {};
    const { section, index } = selectors.workouts.getCurrentWorkoutStage(state);
    return getSectionsItemTotalIndex(workout, index, section) / Math.max(length, 1);
  });
  const length = useAnimatedStyle(() => ({
    transform: [{ translateX: withSpring((share - 1) * width, springAnimationSnappy) }],
  }));
  const presence = useAnimatedStyle(() => ({ opacity: 1 - pause.value }));
  return (
    <Animated.View aria-hidden style={[styles.track, presence]}>
      <Animated.View style={[styles.line, length]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  track: { height: 4 },
  line: { flex: 1, backgroundColor: theme.colors.primary75 },
});
