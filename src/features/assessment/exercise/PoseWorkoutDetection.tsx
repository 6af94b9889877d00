import { type RefObject, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Text } from '@/components';
import { MlAssessmentDetectedPosition, MlAssessmentDetectingPosition, Picture } from '@/components/images';
import { actions } from '@/core/actions';
import { MLAsessmentAudioCues } from '@/device/audio/audioCues';
import { useText } from '@/locales';
import { height, isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { type TarvoMLCameraHandle, TarvoMLCameraScanMode } from '../TarvoMLCamera';

interface PoseWorkoutDetectionProps {
  mlCamera: RefObject<TarvoMLCameraHandle | null>;
  isInPosition: boolean;
}

/** Asks the runner to step back until the camera sees them from head to toe. */
export function PoseWorkoutDetection({ mlCamera, isInPosition }: PoseWorkoutDetectionProps) {
  const t = useText('mlAssessment');
  const dispatch = useDispatch();
  useEffect(() => {
    mlCamera.current?.startInMode(TarvoMLCameraScanMode.POSITION);
  }, [mlCamera]);
  useEffect(() => {
    const { ALL_GOOD_YOU_DID_IT, MOVE_BACK_UNTIL } = MLAsessmentAudioCues;
    dispatch(actions.audioCues.playAdHoc(isInPosition ? ALL_GOOD_YOU_DID_IT : MOVE_BACK_UNTIL));
    if (isInPosition) Analytics.maybeLogCustomEvent(AnalyticsEvents.MLASSESSMENT_BODY_IN_FRAME);
  }, [isInPosition, dispatch]);

  return (
    <View aria-live="polite" style={[styles.panel, isInPosition && styles.found]}>
      {isInPosition ? (
        <>
          <Picture image={MlAssessmentDetectedPosition} style={styles.tick} />
          <Animated.View style={movements.arriving}>
            <Text type="title_M" colorKey="grey0" center>
              {t('foundYou')}
            </Text>
          </Animated.View>
        </>
      ) : (
        <>
          <Animated.View style={movements.pulsing}>
            <Picture image={MlAssessmentDetectingPosition} style={styles.searching} />
          </Animated.View>
          <Text type={isSmallHeight ? 'text_M_Em' : 'title_S'} center>
            {t('moveBackUntil')}
          </Text>
        </>
      )}
    </View>
  );
}

const movements = css.create({
  pulsing: {
    animationName: { from: { transform: [{ scale: 1 }] }, to: { transform: [{ scale: 1.2 }] } },
    animationDuration: 1000,
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  },
  arriving: {
    animationName: { from: { transform: [{ translateY: -40 }] } },
    animationDuration: 300,
  },
});

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingHorizontal: 16,
    paddingBottom: theme.footerSmall,
    backgroundColor: theme.colors.foreground,
  },
  found: { backgroundColor: theme.colors.primary75 },
  searching: { height: (isSmallHeight ? 0.1 : 0.16) * height },
  tick: { height: 56 },
});
