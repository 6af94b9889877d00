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
import type { StepCount } from '@/platform/poseCamera';
import { theme } from '@/theme/theme';
import { assessmentSeconds } from '../assessmentSeconds';
import { TarvoMLCamera, type TarvoMLCameraHandle } from '../TarvoMLCamera';
import { findFlaw } from './findFlaw';
import { PoseWorkoutDetection } from './PoseWorkoutDetection';
import { PoseWorkoutRepetitions } from './PoseWorkoutRepetitions';

interface PoseExerciseProps {
  /** The runner has left the picture, so the exercise has to begin anew. */
  onLost: () => void;
  /** `advice` tells the runner what may help. */
  onFail: (advice: TextKey) => void;
  /** With the steps of a whole minute. */
  onFinish: (steps: number) => void;
}

/**
 * Counted from the moment in which the runner is in position: first the voice announces the countdown, then it begins.
 */
const announcementMs = 3500;
const countdownMs = 5000;

/**
 * The camera has this long to start, and then the runner to get into position. Otherwise the exercise is given up: in
 * the dark, for example, the camera would never find anybody.
 */
const patienceMs = 60_000;

const noSteps: StepCount = { steps: 0, watchedSeconds: 0, followedSeconds: 0 };

export function PoseExercise({ onLost, onFail, onFinish }: PoseExerciseProps) {
  const dispatch = useDispatch();
  const mlCamera = useRef<TarvoMLCameraHandle>(null);
  const [isLooking, setLooking] = useState(false);
  const [isInPosition, setInPosition] = useState(false);
  const [isDetecting, setDetecting] = useState(true);
  const [steps, setSteps] = useState(0);
  /** Comes with each picture of the camera, so it isn't a state: that would draw everything again each time. */
  const lastCount = useRef(noSteps);
  const isFinished = useRef(false);

  const giveUp = useLatestCallback(() =>
    onFail(isLooking ? 'mlAssessment:cantSeeYou' : 'mlAssessment:cameraFailed'),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: once the camera looks, the time begins anew.
  useEffect(() => {
    if (isInPosition) return;
    const timer = setTimeout(giveUp, patienceMs);
    return () => clearTimeout(timer);
  }, [isLooking, isInPosition, giveUp]);

  useEffect(() => {
    if (!isInPosition) return;
    const cue = setTimeout(
      () => dispatch(actions.audioCues.playAdHoc(MLAsessmentAudioCues.GET_READY_COUNTDOWN)),
      announcementMs,
    );
    const start = setTimeout(() => {
      Analytics.maybeLogCustomEvent(AnalyticsEvents.MLASSESSMENT_EXERCISE_STARTED);
      setDetecting(false);
    }, countdownMs);
    return () => {
      clearTimeout(cue);
      clearTimeout(start);
    };
  }, [isInPosition, dispatch]);

  useEffect(
    () => () => {
      // The last words are still being said while the next screen comes.
      if (!isFinished.current) TarvoAudio.finish();
    },
    [],
  );

  const handleCount = (count: StepCount) => {
    lastCount.current = count;
    setSteps(count.steps);
  };

  const finish = () => {
    const { current: count } = lastCount;
    const flaw = findFlaw(count);
    if (flaw) {
      onFail(flaw);
      return;
    }
    isFinished.current = true;
    dispatch(actions.audioCues.playAdHoc(MLAsessmentAudioCues.THATS_IT_YOU_CAN_STOP));
    Analytics.maybeLogCustomEvent(AnalyticsEvents.MLASSESSMENT_COMPLETED, { steps: count.steps });
    // On a busy phone the camera misses a part of the minute, and its steps, so the count is scaled up.
    onFinish(Math.round((count.steps * assessmentSeconds) / count.followedSeconds));
  };

  return (
    <>
      <View style={styles.camera}>
        <TarvoMLCamera
          ref={mlCamera}
          onLooking={() => setLooking(true)}
          onPositionAcquired={() => setInPosition(true)}
          onRepCounted={handleCount}
          onLost={onLost}
          onFail={() => onFail('mlAssessment:cameraFailed')}
        />
      </View>
      <View style={styles.panel}>
        {isDetecting ? (
          <PoseWorkoutDetection mlCamera={mlCamera} isInPosition={isInPosition} />
        ) : (
          <PoseWorkoutRepetitions mlCamera={mlCamera} reps={steps} onFinish={finish} />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  camera: { flex: 0.67, backgroundColor: theme.colors.grey10 },
  panel: { flex: 0.33 },
});
