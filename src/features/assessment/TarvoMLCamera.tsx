import { type Ref, useImperativeHandle, useState } from 'react';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { poseCamera, type StepCount, type StepCounterReport } from '@/platform/poseCamera';

export const TarvoMLCameraScanMode = {
  /** Until the whole body fits the outline. */
  POSITION: 'position',
  /** Running in place. */
  REPETITIONS: 'repetitions',
} as const;
export type TarvoMLCameraScanMode = (typeof TarvoMLCameraScanMode)[keyof typeof TarvoMLCameraScanMode];

export interface TarvoMLCameraHandle {
  startInMode: (mode: TarvoMLCameraScanMode) => void;
  setCountingReps: (isCounting: boolean) => void;
}

interface TarvoMLCameraProps {
  ref: Ref<TarvoMLCameraHandle>;
  /** The camera has started, and looks for somebody. */
  onLooking: () => void;
  /** The whole body fits the outline. */
  onPositionAcquired: () => void;
  /** Called with all steps since the counting began. */
  onRepCounted: (count: StepCount) => void;
  /** The body has been out of sight for a while. */
  onLost: () => void;
  /** There is no camera, or no way to count with it. */
  onFail: () => void;
}

/** Watches the runner and counts their steps. What it sees stays on the phone. */
function Camera({ ref, onLooking, onPositionAcquired, onRepCounted, onLost, onFail }: TarvoMLCameraProps) {
  const [mode, startInMode] = useState<TarvoMLCameraScanMode>(TarvoMLCameraScanMode.POSITION);
  const [isCounting, setCountingReps] = useState(false);
  useImperativeHandle(ref, () => ({ startInMode, setCountingReps }), []);
  const handleReport = useLatestCallback((report: StepCounterReport) => {
    if (report.type === 'looking') onLooking();
    else if (report.type === 'position') onPositionAcquired();
    else if (report.type === 'steps') onRepCounted(report);
    else if (report.type === 'lost') onLost();
    else onFail();
  });
  return <poseCamera.View mode={mode} isCounting={isCounting} onReport={handleReport} />;
}

export const TarvoMLCamera = Object.assign(Camera, {
  /** Gets ready what takes long to load. */
  prepare: poseCamera.prepare,
  cleanUp: poseCamera.cleanUp,
});
