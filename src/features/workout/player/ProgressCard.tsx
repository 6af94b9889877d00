import { memo, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { PressableVibration, Text } from '@/components';
import { IconWorkoutProgressCompleted, Picture } from '@/components/images';
import { joinLabels } from '@/components/listItems/joinLabels';
import { useSwitch } from '@/components/motion/useSwitch';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { useText } from '@/locales';
import { vibrate } from '@/platform/haptics';
import type { WorkoutExercise } from '@/records/plan';
import { width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { toLineHeight } from '@/theme/typefaces';
import { DistanceDisplay } from './DistanceDisplay';
import { DurationDisplay } from './DurationDisplay';
import { getExerciseDisplayValue } from './getExerciseDisplayValue';
import { heldKey } from './heldKey';
import { isCardBehind } from './isCardBehind';
import { CARD_HEIGHT, LINE, OPTIONAL_RUN_PADDING } from './playerLayout';
import { RepetitionsDisplay } from './RepetitionsDisplay';

interface ProgressCardProps {
  exercise: WorkoutExercise;
  /** Its place in the workout. */
  section: number;
  index: number;
  onShortPress: () => void;
}

/** An exercise in the queue. Its card fills while it is done, and holding the card jumps to it. */
export const ProgressCard = memo(function ProgressCard({
  exercise,
  section,
  index,
  onShortPress,
}: ProgressCardProps) {
  const t = useText('workoutsView');
  const dispatch = useDispatch();
  const isCurrent = useSelector((state: RootState) => {
    const stage = selectors.workouts.getCurrentWorkoutStage(state);
    return stage.section === section && stage.index === index;
  });
  const isDone = useSelector((state: RootState) =>
    isCardBehind(selectors.workouts.getCurrentWorkoutStage(state), index, section),
  );
  const { stopped } = useSelector(selectors.workouts.getWorkoutStatusIf(isCurrent));
  const unitSystem = useSelector(selectors.user.getUnitSystem);
  const { name, title, unlimited } = exercise;

  /** From 0 to 1: how much of the exercise is done. */
  const fill = useSharedValue(0);
  const isOpenEnded = Boolean(unlimited) && !stopped;
  useEffect(() => {
    if (!isCurrent) fill.value = isDone ? 0 : withTiming(0);
    else if (isOpenEnded) fill.value = withDelay(500, withTiming(1));
  }, [isCurrent, isDone, isOpenEnded, fill]);
  // In whole points. Otherwise, the card would be drawn anew with each frame.
  const edge = useDerivedValue(() => Math.round((fill.value - 1) * width));
  const filled = useAnimatedStyle(() => ({ transform: [{ translateX: edge.value }] }));

  const completion = useSwitch(isDone || isOpenEnded);
  const tick = useAnimatedStyle(() => ({
    transform: [{ translateX: (1 - completion.value) * (margin + tickWidth) }],
  }));
  const value = useAnimatedStyle(() => ({ opacity: 1 - completion.value }));

  const jump = useLatestCallback(() => {
    if (isCurrent) return;
    vibrate('impactMedium');
    dispatch(actions.workouts.tryToSetWorkoutStage(index, section, AnalyticsEvents.EXERCISE_JUMPED));
  });

  const label = joinLabels(
    (isCurrent && t('currentExercise')) || (isDone && t('runView:completed')) || undefined,
    name ?? title,
    getExerciseDisplayValue(exercise, unitSystem),
  );
  const isTall = isCurrent && unlimited;
  const isLong = (name ?? title).length > 40;
  return (
    <View style={[styles.card, isDone && styles.done, isTall && styles.tall]}>
      <Animated.View style={[styles.fill, stopped && styles.stopped, filled]} />
      <Touch label={label} isCurrent={isCurrent} onPress={onShortPress} onLongPress={jump} />
      <View aria-hidden style={[styles.texts, isTall && styles.besideTick]}>
        <Text
          type={isCurrent ? 'text_M_Em' : 'text_M'}
          colorKey={isDone ? 'grey50' : 'grey100'}
          numberOfLines={isLong ? 3 : 2}
          selectable={false}
          style={isLong ? styles.longTitle : styles.title}
        >
          {name ?? title}
        </Text>
        {isTall && (
          <Text type="label_M" colorKey="grey75" numberOfLines={3}>
            {t('upForMoreKeepRunning')}
          </Text>
        )}
      </View>
      <Animated.View style={[styles.value, value]}>
        <Value exercise={exercise} isActive={isCurrent} fill={fill} />
      </Animated.View>
      <Animated.View style={[styles.tick, tick]}>
        <Picture image={IconWorkoutProgressCompleted} style={{ width: tickWidth }} />
      </Animated.View>
    </View>
  );
});

interface TouchProps {
  label: string;
  isCurrent: boolean;
  onPress: () => void;
  onLongPress: () => void;
}

/**
 * Takes the presses on the whole card. While the workout stands still, the controls cover all cards but the current
 * one.
 */
function Touch({ label, isCurrent, onPress, onLongPress }: TouchProps) {
  const isCovered = useSelector((state: RootState) => {
    const { started, paused } = selectors.workouts.getWorkoutStatus(state);
    return !isCurrent && (paused || !started);
  });
  const keys = useMemo(() => heldKey(onLongPress), [onLongPress]);
  return (
    <PressableVibration
      aria-label={label}
      disableVibration
      disabled={isCovered}
      onPress={onPress}
      onLongPress={onLongPress}
      testID="button_goToExercise"
      style={StyleSheet.absoluteFill}
      {...keys}
    />
  );
}

interface ValueProps {
  exercise: WorkoutExercise;
  isActive: boolean;
  fill: SharedValue<number>;
}

function Value({ exercise: { unlimited, duration, distance, reps }, ...card }: ValueProps) {
  if (unlimited) return null;
  if (duration !== undefined) return <DurationDisplay {...card} duration={duration} />;
  if (distance !== undefined) return <DistanceDisplay {...card} targetDistance={distance} />;
  return reps !== undefined && <RepetitionsDisplay {...card} reps={reps} />;
}

const tickWidth = 24;
const margin = 16;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CARD_HEIGHT + LINE,
    paddingLeft: margin,
    borderBottomWidth: LINE,
    borderBottomColor: theme.colors.grey10,
    overflow: 'hidden',
    backgroundColor: theme.colors.foreground,
  },
  done: { backgroundColor: theme.colors.grey10 },
  tall: { height: CARD_HEIGHT + LINE + OPTIONAL_RUN_PADDING },
  fill: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.activePrimary },
  stopped: { backgroundColor: theme.colors.grey5 },
  texts: { flex: 1, gap: 4, pointerEvents: 'none' },
  besideTick: { marginRight: 2 * margin + tickWidth },
  // Two lines of a long name keep their distance from the edges.
  title: { lineHeight: toLineHeight(20) },
  longTitle: { fontSize: 15, lineHeight: toLineHeight(18) },
  value: { pointerEvents: 'box-none' },
  tick: { position: 'absolute', right: margin, pointerEvents: 'none' },
});
