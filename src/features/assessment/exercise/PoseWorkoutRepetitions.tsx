import { type RefObject, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { TDLSeparator, Text } from '@/components';
import { actions } from '@/core/actions';
import { MLAsessmentAudioCues } from '@/device/audio/audioCues';
import { useTimer } from '@/hooks/useTimer';
import { useText } from '@/locales';
import { isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { getTimeFromSeconds } from '@/utils/durations';
import { assessmentSeconds } from '../assessmentSeconds';
import { type TarvoMLCameraHandle, TarvoMLCameraScanMode } from '../TarvoMLCamera';
import { PoseWorkoutCountDown } from './PoseWorkoutCountDown';

interface PoseWorkoutRepetitionsProps {
  mlCamera: RefObject<TarvoMLCameraHandle | null>;
  reps: number;
  /** The minute is over. */
  onFinish: () => void;
}

/** Counts down from five, and then counts the runner's steps for a minute. */
export function PoseWorkoutRepetitions({ mlCamera, reps, onFinish }: PoseWorkoutRepetitionsProps) {
  const t = useText('mlAssessment');
  const dispatch = useDispatch();
  const [isCountdown, setCountdown] = useState(true);
  const [secondsLeft] = useTimer(isCountdown, assessmentSeconds, onFinish);
  useEffect(() => {
    mlCamera.current?.startInMode(TarvoMLCameraScanMode.REPETITIONS);
  }, [mlCamera]);

  const begin = () => {
    setCountdown(false);
    dispatch(actions.audioCues.playAdHoc(MLAsessmentAudioCues.RUN_IN_PLACE));
    mlCamera.current?.setCountingReps(true);
  };

  if (isCountdown) {
    return (
      <View style={styles.panel}>
        <PoseWorkoutCountDown onCountdownEnd={begin} />
      </View>
    );
  }
  return (
    <View style={styles.panel}>
      <View style={styles.figure}>
        <Text colorKey="grey75">{t('runningInPlace')}</Text>
        <Text type="title_L" colorKey="primary75">
          {getTimeFromSeconds(secondsLeft)}
        </Text>
      </View>
      <TDLSeparator style={styles.line} />
      <View style={styles.figure}>
        <Text colorKey="grey75">{t('steps')}</Text>
        <Text type="display">{reps}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingBottom: theme.footerSmall,
    backgroundColor: theme.colors.foreground,
  },
  figure: { alignItems: 'center' },
  line: { alignSelf: 'stretch', marginVertical: isSmallHeight ? 4 : 16 },
});
