import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import {
  Button,
  ButtonTypes,
  DOUBLE_PRESS_MS,
  IconButton,
  IconButtonSizes,
  IconButtonTypes,
  IconSkip,
  TDLSeparator,
  useBottomBar,
  useNovelty,
} from '@/components';
import { WORKOUT_COMPLETED_THRESHOLD } from '@/constants/workout';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { AudioToggle } from '../AudioToggle';
import { PlayButton } from './PlayButton';
import { getOpenHeight, SHRUNK_HEIGHT } from './playerLayout';
import { TotalTime } from './TotalTime';
import { WorkoutProgress } from './WorkoutProgress';

interface WorkoutControlBarProps {
  /** The height of the display above. */
  displaySize: number;
  isStanding: boolean;
  /** 0 while the workout runs, 1 while it stands still. */
  pause: SharedValue<number>;
  onStart: () => void;
  /** Called with whether the workout has lasted long enough to count. */
  onEnd: (reachedThreshold: boolean) => void;
}

/** Pause, skip and the voice. While the workout stands still the bar opens, and the workout can be ended. */
export const WorkoutControlBar = memo(function WorkoutControlBar({
  displaySize,
  isStanding,
  pause,
  onStart,
  onEnd,
}: WorkoutControlBarProps) {
  // An add-on workout has no voice.
  const isAddOn = useSelector(selectors.workouts.isAddOn);
  const openHeight = Math.max(getOpenHeight(displaySize), endAreaHeight + buttonsHeight);
  /** How far the buttons move down in the open bar: to the middle of the room above the end button. */
  const lowering = (openHeight - endAreaHeight - buttonsHeight) / 2 - buttonsTop;

  const opening = useAnimatedStyle(() => ({
    height: interpolate(pause.value, [0, 1], [SHRUNK_HEIGHT, openHeight]),
  }));
  const lowered = useAnimatedStyle(() => ({ transform: [{ translateY: pause.value * lowering }] }));
  const toTheLeft = useAnimatedStyle(() => ({
    opacity: 1 - pause.value,
    transform: [{ translateX: -pause.value * halfWidth }],
  }));
  const toTheRight = useAnimatedStyle(() => ({ transform: [{ translateX: pause.value * halfWidth }] }));

  return (
    <Animated.View style={[styles.panel, opening]}>
      <View
        onLayout={useBottomBar()}
        style={[styles.reach, { height: isStanding ? openHeight : SHRUNK_HEIGHT }]}
      />
      <WorkoutProgress pause={pause} />
      <Animated.View aria-hidden={isStanding} style={[styles.time, toTheLeft]}>
        <TotalTime />
      </Animated.View>
      <Animated.View style={[styles.buttons, lowered]}>
        <View style={styles.place}>{!isAddOn && <AudioToggle />}</View>
        <PlayButton isStanding={isStanding} pause={pause} onStart={onStart} />
        <Animated.View aria-hidden={isStanding} style={[styles.place, toTheRight]}>
          <SkipButton isAway={isStanding} />
        </Animated.View>
      </Animated.View>
      {isStanding && <EndButton onEnd={onEnd} />}
    </Animated.View>
  );
});

function SkipButton({ isAway }: { isAway: boolean }) {
  const t = useText();
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const skip = () => {
    const state = getState();
    const { started, paused } = selectors.workouts.getWorkoutStatus(state);
    if (!started || paused) return;
    const { section, index } = selectors.workouts.getCurrentWorkoutStage(state);
    dispatch(actions.workouts.tryToSetWorkoutStage(index + 1, section, AnalyticsEvents.NEXT_EXERCISE));
  };
  return (
    <IconButton
      label={t('skip')}
      icon={IconSkip}
      type={IconButtonTypes.TERTIARY}
      size={IconButtonSizes.X48}
      disabled={isAway}
      onPress={skip}
      testID="button_skipExercise"
    />
  );
}

/**
 * Milliseconds. The end button appears where pause and skip were. If somebody presses one of those twice by mistake,
 * the second press must not end the workout.
 */
const settlingMs = 2 * DOUBLE_PRESS_MS;

function EndButton({ onEnd }: Pick<WorkoutControlBarProps, 'onEnd'>) {
  const t = useText('workoutsView');
  const isNew = useNovelty(true, settlingMs);
  const isCompleted = useSelector(selectors.workouts.getCurrentWorkout)?.isCompleted;
  const reachedThreshold = useSelector(
    (state: RootState) => selectors.workouts.getCurrentWorkoutTime(state) >= WORKOUT_COMPLETED_THRESHOLD,
  );
  return (
    <View style={styles.end}>
      <TDLSeparator />
      <Button
        label={t(reachedThreshold || isCompleted ? 'completeWorkout' : 'endWorkout')}
        type={ButtonTypes.TERTIARY}
        disabled={isNew}
        onPress={() => onEnd(reachedThreshold)}
        testID="button_completeWorkout"
        style={styles.endButton}
      />
    </View>
  );
}

const halfWidth = width / 2;
const buttonsTop = 24;
const buttonsHeight = 72;
const endAreaHeight = 65 + theme.footerSmall;

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    overflow: 'hidden',
    borderTopWidth: 1,
    borderTopColor: theme.colors.grey10,
    backgroundColor: theme.colors.foreground,
  },
  /** Tells alerts where the bar begins. It takes its new height at once, while the bar itself is still moving. */
  reach: { position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'none' },
  time: { position: 'absolute', top: 8, left: 0, right: 0 },
  buttons: {
    position: 'absolute',
    top: buttonsTop,
    left: 0,
    right: 0,
    height: buttonsHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  place: { flex: 1, alignItems: 'center' },
  end: { position: 'absolute', bottom: 0, left: 0, right: 0, height: endAreaHeight },
  endButton: { marginTop: 8, marginHorizontal: 16 },
});
