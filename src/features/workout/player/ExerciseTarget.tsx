import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useRunFigure } from '@/features/run/freeRun/useRunFigure';
import { useForeground } from '@/hooks/useForeground';
import type { WorkoutExercise } from '@/records/plan';
import { getTimeFromSeconds } from '@/utils/durations';
import { formatWay } from './formatWay';
import { getSecondsLeft } from './getSecondsLeft';
import { LargeFigure } from './LargeFigure';

/** How much is left of an exercise for which there is nothing else to show, such as a rest. */
export const ExerciseTarget = ({ exercise }: { exercise?: WorkoutExercise }) => (
  <View style={styles.target}>
    <LargeFigure value={useRunFigure(readTarget, useForeground())} />
    <Text type="label_M_Em" colorKey="grey50" uppercase center numberOfLines={2}>
      {exercise?.title}
    </Text>
  </View>
);

function readTarget(state: RootState): string {
  const { distance, duration } = selectors.workouts.getCurrentExercise(state) ?? {};
  if (distance) return readWayLeft(state, distance);
  return duration ? getTimeFromSeconds(getSecondsLeft(state), true) : '';
}

export function readWayLeft(state: RootState, distance: number): string {
  const { distance: covered } = selectors.location.getCurrentTrackablesMetrics(state);
  return formatWay(distance - covered, selectors.user.getUnitSystem(state));
}

const styles = StyleSheet.create({
  target: { flex: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
});
