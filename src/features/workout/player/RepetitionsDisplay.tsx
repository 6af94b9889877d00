import { memo, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { PressableVibration, Row } from '@/components';
import { IconWorkoutProgressReps, Picture } from '@/components/images';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { vibrate } from '@/platform/haptics';
import { CardValue } from './CardValue';
import { CARD_HEIGHT } from './playerLayout';

interface RepetitionsDisplayProps {
  reps: number;
  isActive: boolean;
  fill: SharedValue<number>;
}

/** Nobody counts the repetitions but the runner, who says when they are done. */
export const RepetitionsDisplay = memo(function RepetitionsDisplay({
  reps,
  isActive,
  fill,
}: RepetitionsDisplayProps) {
  const t = useText('workoutsView');
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const { stopped } = useSelector(selectors.workouts.getWorkoutStatusIf(isActive));
  const isRunning = isActive && !stopped;
  useEffect(() => {
    if (isRunning) fill.value = withTiming(1);
  }, [isRunning, fill]);

  const finish = () => {
    const state = getState();
    if (selectors.workouts.getWorkoutStatus(state).stopped) return;
    const { section, index } = selectors.workouts.getCurrentWorkoutStage(state);
    vibrate('notificationSuccess');
    dispatch(actions.workouts.tryToSetWorkoutStage(index + 1, section));
  };

  const room = useAnimatedStyle(() => ({
    transform: [{ translateX: isActive ? (1 - fill.value) * buttonRoom : 0 }],
  }));
  const presence = useAnimatedStyle(() => ({ opacity: fill.value }));
  return (
    <Row alignCenter>
      <Animated.View style={room}>
        <CardValue isActive={isActive} value={`${reps} ${t('reps')}`} />
      </Animated.View>
      {isActive && (
        <Animated.View style={presence}>
          <PressableVibration
            aria-label={t('common:done')}
            onPress={finish}
            testID="button_goToNextExercise"
            style={styles.button}
          >
            <Picture image={IconWorkoutProgressReps} style={{ width: 24 }} />
          </PressableVibration>
        </Animated.View>
      )}
    </Row>
  );
});

const buttonWidth = 56;
/** How far the number moves aside for the button, whose edge lies over the end of the number. */
const buttonRoom = 32;

const styles = StyleSheet.create({
  button: {
    width: buttonWidth,
    height: CARD_HEIGHT,
    marginLeft: buttonRoom - buttonWidth,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
