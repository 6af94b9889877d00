import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { actions } from '@/core/actions';
import { MLAsessmentAudioCues } from '@/device/audio/audioCues';
import { TarvoAudio } from '@/device/audio/TarvoAudio';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import type { TextKey } from '@/locales';
import { theme } from '@/theme/theme';
import { TarvoMLCamera, type TarvoMLCameraHandle } from '../TarvoMLCamera';
import { PoseWorkoutDetection } from './PoseWorkoutDetection';
import { PoseWorkoutRepetitions } from './PoseWorkoutRepetitions';

interface PoseExerciseProps {
  /** The runner has left the picture: nothing that was counted holds. */
  onLost: () => void;
  /** With what helps. */
  onFail: (advice: TextKey) => void;
  onFinish: (steps: number) => void;
}

/** From "Get ready" to the countdown, both on the screen and in words. */
const GET_READY_MS = 3500;
const COUNTDOWN_MS = 5000;

/** How long somebody may take to step back. In the dark nobody is found at all. */
const PATIENCE_MS = 60_000;

/** Nobody who runs takes fewer in a minute: they were only standing there. */
const FEWEST_STEPS = 20;

export function PoseExercise({ onLost, onFail, onFinish }: PoseExerciseProps) {
  const dispatch = useDispatch();
  const mlCamera = useRef<TarvoMLCameraHandle>(null);
  const [isInPosition, setInPosition] = useState(false);
  const [isDetecting, setDetecting] = useState(true);
  const [reps, setReps] = useState(0);
  const isFinished = useRef(false);

  const giveUp = useLatestCallback(() => onFail('mlAssessment:cantSeeYou'));
  useEffect(() => {
    if (!isInPosition) {
      const timer = setTimeout(giveUp, PATIENCE_MS);
      return () => clearTimeout(timer);
    }
    const cue = setTimeout(
      () => dispatch(actions.audioCues.playAdHoc(MLAsessmentAudioCues.GET_READY_COUNTDOWN)),
      GET_READY_MS,
    );
    const start = setTimeout(() => {
      Analytics.maybeLogCustomEvent(AnalyticsEvents.MLASSESSMENT_EXERCISE_STARTED);
      setDetecting(false);
    }, COUNTDOWN_MS);
    return () => {
      clearTimeout(cue);
      clearTimeout(start);
    };
  }, [isInPosition, giveUp, dispatch]);

  useEffect(
    () => () => {
      // The last words are still being said while the next screen comes.
      if (!isFinished.current) TarvoAudio.finish();
    },
    [],
  );

  const finish = () => {
    if (reps < FEWEST_STEPS) {
      onFail('mlAssessment:cantSeeYou');
      return;
    }
    isFinished.current = true;
    dispatch(actions.audioCues.playAdHoc(MLAsessmentAudioCues.THATS_IT_YOU_CAN_STOP));
    Analytics.maybeLogCustomEvent(AnalyticsEvents.MLASSESSMENT_COMPLETED, { steps: reps });
    onFinish(reps);
  };

  return (
    <>
      <View style={styles.camera}>
        <TarvoMLCamera
          ref={mlCamera}
          onPositionAcquired={() => setInPosition(true)}
          onRepCounted={setReps}
          onLost={onLost}
          onFail={() => onFail('mlAssessment:cameraFailed')}
        />
      </View>
      <View style={styles.panel}>
        {isDetecting ? (
          <PoseWorkoutDetection mlCamera={mlCamera} isInPosition={isInPosition} />
        ) : (
          <PoseWorkoutRepetitions mlCamera={mlCamera} reps={reps} onFinish={finish} />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  camera: { flex: 0.67, backgroundColor: theme.colors.grey10 },
  panel: { flex: 0.33 },
});
