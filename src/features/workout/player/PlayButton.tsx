import { StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Icon, IconPause, IconPlay, IconSizes, PressableVibration } from '@/components';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';
import { getSectionsItemTotalIndex } from '../sections';

interface PlayButtonProps {
  isStanding: boolean;
  /** 0 while the workout runs, 1 while it stands still. */
  pause: SharedValue<number>;
  /** Begins a section. */
  onStart: () => void;
}

/** Small and red for a pause, large and green to go on. A thumb has the same room for both. */
export function PlayButton({ isStanding, pause, onStart }: PlayButtonProps) {
  const t = useText('workoutsView');
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const started = useSelector(selectors.workouts.getStarted);

  const toggleStarted = () => {
    const status = selectors.workouts.getWorkoutStatus(getState());
    if (!status.started) {
      // Who looks at another app during the count-in comes back to a pause button, before the workout has begun.
      if (isStanding) onStart();
      return;
    }
    dispatch(actions.workouts.setPaused(!status.paused));
    if (!status.paused) reportPause(getState());
  };

  const ground = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(pause.value, [0, 1], [theme.colors.red100, theme.colors.primary75]),
    transform: [{ scale: interpolate(pause.value, [0, 1], [48 / buttonSize, 1]) }],
  }));
  return (
    <PressableVibration
      aria-label={t(!isStanding ? 'freeRun:pause' : started ? 'resume' : 'freeRun:start')}
      onPress={toggleStarted}
      testID="button_toggleStarted"
      style={styles.button}
    >
      <Animated.View style={[styles.ground, ground]}>
        <Icon icon={isStanding ? IconPlay : IconPause} color="grey0" size={IconSizes.X32} />
      </Animated.View>
    </PressableVibration>
  );
}

function reportPause(state: RootState) {
  const { section, index } = selectors.workouts.getCurrentWorkoutStage(state);
  const sections = selectors.workouts.getCurrentWorkout(state)?.workout ?? [];
  Analytics.maybeLogCustomEvent(AnalyticsEvents.WORKOUT_PAUSED, {
    exerciseiIndex: getSectionsItemTotalIndex(sections, index, section),
    stageName: sections[section]?.stageName,
  });
}

const buttonSize = 72;

const styles = StyleSheet.create({
  button: { width: buttonSize, height: buttonSize },
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: buttonSize / 2 },
});
