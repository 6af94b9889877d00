import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import {
  IconButton,
  IconButtonSizes,
  IconButtonTypes,
  IconLock,
  IconPause,
  IconPlay,
  IconStop,
  Row,
} from '@/components';
import { springAnimationSnappy } from '@/constants/springs';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { effectElevationSubtle, theme } from '@/theme/theme';
import { getLocationMode } from '@/utils/run/getLocationMode';
import { useRunFigure } from './useRunFigure';

interface FreeRunControlsProps {
  /** Told whether the screen is locked. */
  onShortPressLock: (isLocked: boolean) => void;
  onLongPressLock: () => void;
}

const { setLocked, setPaused, tryStop } = actions.freeRun;

/** Lock and pause; in a pause stop and go on. A locked screen has one button, which has to be held. */
export function FreeRunControls({ onShortPressLock, onLongPressLock }: FreeRunControlsProps) {
  const t = useText('freeRun');
  const dispatch = useDispatch();
  const isReady = useRunFigure(selectors.freeRun.isStarted);
  const isPaused = useSelector(selectors.freeRun.isPaused);
  const isLocked = useSelector(selectors.freeRun.isLocked);
  const mode = getLocationMode(useSelector(selectors.user.getUseTreadmill));
  const leftShift = useShift(isLocked ? toMiddle : 0);
  const rightShift = useShift(isLocked ? -toMiddle : 0);

  const lock = (shouldLock: boolean) => {
    dispatch(setLocked(shouldLock));
    if (shouldLock) Analytics.maybeLogCustomEvent(AnalyticsEvents.RUN_LOCK_SCREEN, { type: 'free' });
    onLongPressLock();
  };
  const stop = () => dispatch(tryStop());
  const pauseOrResume = () => {
    dispatch(setPaused(!isPaused));
    const event = isPaused ? AnalyticsEvents.FREE_RUN_RESUMED : AnalyticsEvents.FREE_RUN_PAUSED;
    Analytics.maybeLogCustomEvent(event, { mode });
  };

  return (
    <Row justifyCenter style={styles.bar}>
      <Animated.View style={leftShift}>
        <IconButton
          size={IconButtonSizes.X72}
          disabled={!isReady || isLocked}
          {...(isPaused
            ? {
                icon: IconStop,
                type: IconButtonTypes.SECONDARY,
                label: t('workoutsView:endWorkout'),
                onPress: stop,
                onLongPress: stop,
                testID: 'button_stopRun',
              }
            : {
                icon: IconLock,
                type: IconButtonTypes.TERTIARY,
                label: t('holdToLock'),
                onPress: () => onShortPressLock(false),
                onLongPress: () => lock(true),
                testID: 'button_lock',
              })}
        />
      </Animated.View>
      <Animated.View style={rightShift}>
        <IconButton
          size={IconButtonSizes.X72}
          isLoading={!isReady}
          onLongPress={() => lock(false)}
          style={effectElevationSubtle}
          testID={isPaused ? 'button_play' : 'button_pauseRun'}
          {...(isLocked
            ? { icon: IconLock, label: t('holdToUnlock'), onPress: () => onShortPressLock(true) }
            : {
                icon: isPaused ? IconPlay : IconPause,
                label: isPaused ? t('workoutsView:resume') : t('pause'),
                onPress: pauseOrResume,
                onLongPress: pauseOrResume,
              })}
        />
      </Animated.View>
    </Row>
  );
}

const gap = 24;
/** How far each button moves when the screen is locked. They meet in the middle, and one covers the other. */
const toMiddle = (IconButtonSizes.X72 + gap) / 2;

const useShift = (distance: number) =>
  useAnimatedStyle(() => ({ transform: [{ translateX: withSpring(distance, springAnimationSnappy) }] }));

const styles = StyleSheet.create({
  bar: { gap, paddingTop: 16, paddingHorizontal: 16, paddingBottom: theme.footer },
});
