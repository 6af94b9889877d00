import { memo } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { Icon, IconChevronLeft, PressableVibration } from '@/components';
import { keyToRunningMetrics, RunningMetricsTypes } from '@/constants/runningMetrics';
import { ExerciseTypes, WorkoutMeasureTypes } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import { useRunFigure } from '@/features/run/freeRun/useRunFigure';
import { useForeground } from '@/hooks/useForeground';
import { useText } from '@/locales';
import type { WorkoutExercise } from '@/records/plan';
import { theme } from '@/theme/theme';
import { ExerciseTarget } from './ExerciseTarget';
import { TREADMILL_DISPLAY_HEIGHT, WORKOUT_DISPLAY_HEIGHT, WORKOUT_DISPLAY_OFFSET } from './playerLayout';
import { RunningMetrics } from './RunningMetrics';
import { TransitionLayer } from './TransitionLayer';
import { WorkoutOdometer } from './WorkoutOdometer';
import { WorkoutVideo } from './WorkoutVideo';

interface WorkoutDisplayProps {
  displaySize: number;
  /** 0 while the workout runs, 1 while it stands still. */
  pause: SharedValue<number>;
  onLeave: () => void;
}

/** The band at the top, which shows the exercise under way: its video, its figures or what is still to go. */
export const WorkoutDisplay = memo(function WorkoutDisplay({
  displaySize,
  pause,
  onLeave,
}: WorkoutDisplayProps) {
  const t = useText();
  const exercise = useSelector(selectors.workouts.getCurrentExercise);
  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: pause.value * WORKOUT_DISPLAY_OFFSET }],
  }));
  return (
    <>
      <StatusBar barStyle="dark-content" />
      <Animated.View style={[styles.display, { height: displaySize + WORKOUT_DISPLAY_OFFSET }, position]}>
        <ExerciseDisplay exercise={exercise} isOnTreadmill={displaySize === TREADMILL_DISPLAY_HEIGHT} />
        <TransitionLayer />
      </Animated.View>
      <PressableVibration
        aria-label={t('back')}
        onPress={onLeave}
        testID="button_goBack"
        hitSlop={theme.bigHitSlop}
        style={styles.back}
      >
        <Icon icon={IconChevronLeft} color="grey100" edge="left" />
      </PressableVibration>
    </>
  );
});

interface ExerciseDisplayProps {
  exercise?: WorkoutExercise;
  isOnTreadmill: boolean;
}

function ExerciseDisplay({ exercise, isOnTreadmill }: ExerciseDisplayProps) {
  const isIntroduced = useSelector(selectors.workouts.getTransitioning);
  if (exercise?.video) return <WorkoutVideo video={exercise.video} height={WORKOUT_DISPLAY_HEIGHT} />;
  const layout = isOnTreadmill ? RunningMetricsTypes.TREADMILL : findLayout(exercise);
  const isPaceWalk = exercise?.measure === WorkoutMeasureTypes.PACE;
  return (
    <View style={[styles.figures, isIntroduced && styles.hidden]}>
      {layout && <RunningMetrics type={layout} />}
      {!layout && isPaceWalk && <PaceWalk target={exercise.odometerTarget} />}
      {!layout && !isPaceWalk && <ExerciseTarget exercise={exercise} />}
    </View>
  );
}

function findLayout({ measure, type, key }: Partial<WorkoutExercise> = {}) {
  if (measure === WorkoutMeasureTypes.BENCHMARK) return RunningMetricsTypes.BENCHMARK;
  return type === ExerciseTypes.REST || !key ? undefined : keyToRunningMetrics[key];
}

function PaceWalk({ target }: { target?: number }) {
  const { activePaceMS } = useRunFigure(selectors.location.getCurrentTrackablesMetrics, useForeground());
  return <WorkoutOdometer speed={activePaceMS} target={target} />;
}

const styles = StyleSheet.create({
  // It reaches above the screen, so that moving down reveals no gap.
  display: {
    position: 'absolute',
    top: -WORKOUT_DISPLAY_OFFSET,
    left: 0,
    right: 0,
    zIndex: 1,
    paddingTop: WORKOUT_DISPLAY_OFFSET,
    overflow: 'hidden',
    backgroundColor: theme.colors.foreground,
  },
  figures: { flex: 1, paddingTop: theme.headers.inner },
  // The introduction has a figure of its own.
  hidden: { opacity: 0 },
  back: { position: 'absolute', top: theme.headers.main, left: 16, zIndex: 1 },
});
