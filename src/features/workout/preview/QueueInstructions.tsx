import { type Ref, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useDispatch, useSelector } from 'react-redux';
import { Button, ExerciseVideo, HandledScrollView, Text } from '@/components';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { ExerciseInstructions } from '@/constants/videos';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { useText } from '@/locales';
import { AlertReach } from '@/overlays/AlertReach';
import { ModalLayer } from '@/overlays/ModalLayer';
import { isSmallHeight, screenHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';

export interface QueueInstructionsHandle {
  open: () => void;
}

interface QueueInstructionsProps {
  ref: Ref<QueueInstructionsHandle>;
  /** Called when the person has read the instructions; from the second workout on at once. */
  onProceed: () => void;
}

/** Comes before the first workout. */
export function QueueInstructions({ ref, onProceed }: QueueInstructionsProps) {
  const dispatch = useDispatch();
  const isIntroduced = useSelector(selectors.ui.getIntroduced(IntroducedKeys.EXERCISE_TUTORIAL));
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(ref, () => ({ open: () => (isIntroduced ? onProceed() : setIsOpen(true)) }));
  if (!isOpen) return null;

  const close = (isRead: boolean) => {
    setIsOpen(false);
    if (!isRead) return;
    dispatch(actions.ui.setIntroduced(IntroducedKeys.EXERCISE_TUTORIAL, true));
    onProceed();
  };
  return <Instructions onClosed={close} />;
}

/** Slides up over the darkened screen and back. Only its button counts as having read it. */
function Instructions({ onClosed }: { onClosed: (isRead: boolean) => void }) {
  const t = useText('workoutsInner');
  const { shade, slide, leave } = useSlide(onClosed);
  const underAlert = useContext(AlertReach);
  return (
    <View style={styles.layer}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, shade]} />
      <ModalLayer label={t('quickTipBefore')} onBack={() => leave(false)}>
        <Animated.View
          style={[styles.place, { paddingBottom: Math.max(theme.footerSmall, underAlert) }, slide]}
        >
          <View style={styles.card}>
            <HandledScrollView>
              <View style={styles.content}>
                <Text type="title_S" role="heading" aria-level={2} center>
                  {t('quickTipBefore')}
                </Text>
                <View style={styles.clip}>
                  <ExerciseVideo video={ExerciseInstructions} size={clipHeight} />
                </View>
                <View>
                  <Text type="text_M_Em" center>
                    {t('youCanJump')}
                  </Text>
                  <Text colorKey="grey75" center>
                    {t('theseActionsWillNot')}
                  </Text>
                </View>
              </View>
            </HandledScrollView>
            <Button label={t('workoutsFullPlan:gotIt')} onPress={() => leave(true)} testID="button_gotIt" />
          </View>
        </Animated.View>
      </ModalLayer>
    </View>
  );
}

function useSlide(onClosed: (isRead: boolean) => void) {
  const height = useSharedValue(screenHeight);
  const darkness = useSharedValue(0);
  const isLeaving = useRef(false);
  useEffect(() => {
    height.value = withSpring(0, { mass: 1, stiffness: 80, damping: 12 });
    darkness.value = withTiming(1);
  }, [height, darkness]);

  const handleClosed = useLatestCallback(onClosed);
  const leave = (isRead: boolean) => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    height.value = withTiming(screenHeight);
    darkness.value = withTiming(0, {}, (hasFinished) => {
      if (hasFinished) scheduleOnRN(handleClosed, isRead);
    });
  };
  return {
    leave,
    shade: useAnimatedStyle(() => ({ opacity: darkness.value })),
    slide: useAnimatedStyle(() => ({ transform: [{ translateY: height.value }] })),
  };
}

/** The clip is higher than this. What doesn't fit is cut off at its upper and lower edge. */
const clipHeight = isSmallHeight ? 128 : 320;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 999, elevation: 999 },
  shade: { backgroundColor: theme.colors.overlay },
  place: {
    flex: 1,
    justifyContent: 'center',
    paddingTop: theme.headers.inner,
    paddingHorizontal: 16,
  },
  card: {
    flexShrink: 1,
    gap: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: theme.colors.foreground,
  },
  content: { gap: 16 },
  clip: { borderRadius: 12, overflow: 'hidden' },
});
