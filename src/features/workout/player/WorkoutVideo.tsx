import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import {
  ExerciseVideo,
  type ExerciseVideoHandle,
  Icon,
  IconReplay,
  IconSizes,
  PressableVibration,
  Text,
} from '@/components';
import { useSwitch } from '@/components/motion/useSwitch';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';

interface WorkoutVideoProps {
  video: string;
  height: number;
}

const shrunkSize = 210;

/** Plays while the exercise goes on. In a pause it can be looked at once more. */
export const WorkoutVideo = memo(function WorkoutVideo({ video, height }: WorkoutVideoProps) {
  const t = useText('workoutsView');
  const { paused, transitioning, stopped } = useSelector(selectors.workouts.getWorkoutStatus);
  const isShrunk = paused && !transitioning;
  const [isReviewing, setIsReviewing] = useState(false);
  if (!stopped && isReviewing) setIsReviewing(false);

  const player = useRef<ExerciseVideoHandle>(null);
  // When a workout is over, its player stays open below the summary for a while. The video must not go on there.
  const isOver = useSelector(selectors.workouts.isWorkoutEnded);
  const isPlaying = (!stopped && !isOver) || (isShrunk && isReviewing);
  useEffect(() => {
    if (isPlaying) player.current?.start();
    else player.current?.pause();
  }, [isPlaying]);

  const toggleReview = () => {
    if (!isReviewing) player.current?.resetPosition();
    setIsReviewing(!isReviewing);
  };

  const shrinking = useSwitch(isShrunk);
  const size = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(shrinking.value, [0, 1], [1, shrunkSize / height]) }],
  }));
  const dimming = useSwitch(isShrunk && !isReviewing);
  const dimmed = useAnimatedStyle(() => ({ opacity: dimming.value }));

  return (
    <Animated.View style={size}>
      <ExerciseVideo
        ref={player}
        video={video}
        size={height}
        autoplay={false}
        playOnce={isReviewing}
        onEnd={() => setIsReviewing(false)}
      />
      <Animated.View style={[StyleSheet.absoluteFill, dimmed]}>
        {isShrunk && (
          <PressableVibration
            aria-label={t('clickToReview')}
            onPress={toggleReview}
            testID="button_clickToReview"
            style={styles.review}
          >
            <Icon icon={IconReplay} color="grey0" size={IconSizes.X40} />
            <Text type="text_M_Em" colorKey="grey0" center>
              {t('clickToReview')}
            </Text>
          </PressableVibration>
        )}
      </Animated.View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  review: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 48,
    backgroundColor: theme.colors.overlay,
  },
});
