import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { Badge, BadgeColors, Text } from '@/components';
import { toastContentByType } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import { usePrevValue } from '@/hooks/usePrevValue';
import { useText } from '@/locales';
import { statusBarHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { NEXT_UP_HEIGHT, WORKOUT_DISPLAY_OFFSET } from './playerLayout';

interface PauseLayerProps {
  /** The height of the display. */
  displaySize: number;
  isStanding: boolean;
  /** 0 while the workout runs, 1 while it stands still. */
  pause: SharedValue<number>;
}

/** Says why the workout stands still, and which exercise it goes on with. */
export function PauseLayer({ displaySize, isStanding, pause }: PauseLayerProps) {
  const t = useText('workoutsView');
  const { started, paused } = useSelector(selectors.workouts.getWorkoutStatus);
  const { section } = useSelector(selectors.workouts.getCurrentWorkoutStage);
  const { workout = [], isCompleted } = useSelector(selectors.workouts.getCurrentWorkout) ?? {};
  const finished = workout[section - 1];
  const label = usePrevValue(() => {
    if (!isStanding) return '';
    if (paused) return t(isCompleted ? 'workoutComplete' : 'workoutPaused');
    const title = finished && toastContentByType[finished.type];
    return title ? t(title) : '';
  }, [isStanding, paused, isCompleted, finished, t]);

  const presence = useAnimatedStyle(() => ({ opacity: pause.value }));
  const position = useAnimatedStyle(() => ({
    opacity: interpolate(pause.value, [0, 0.2], [0, 1], 'clamp'),
    transform: [{ translateY: pause.value * WORKOUT_DISPLAY_OFFSET }],
  }));
  return (
    <>
      <Animated.View role="status" aria-hidden={!isStanding} style={[styles.reason, presence]}>
        {label && <Badge uppercase color={BadgeColors.BLACK} label={label} />}
      </Animated.View>
      {isStanding && (
        <Animated.View style={[styles.next, { top: displaySize }, position]}>
          <Text type="label_M_Em" colorKey="grey0" uppercase>
            {t(started ? 'currentExercise' : 'nextUp')}
          </Text>
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  reason: {
    position: 'absolute',
    top: Math.max(theme.headers.inner - 4, statusBarHeight),
    alignSelf: 'center',
    zIndex: 1,
    pointerEvents: 'none',
  },
  next: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    height: NEXT_UP_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: theme.colors.grey100,
    pointerEvents: 'none',
  },
});
