import type { ComponentType } from 'react';
import type { StepCounterOrder, StepCounterReport } from './stepCounter/messages';

export interface PoseCameraProps extends StepCounterOrder {
  /** Has to stay the same from drawing to drawing. */
  onReport: (report: StepCounterReport) => void;
}

export interface PoseCamera {
  /** Loads the large files ahead. If that fails, the view tries again and reports the failure. */
  prepare: () => Promise<void>;
  cleanUp: () => Promise<void>;
  /** The picture of the front camera, as in a mirror. The camera is on while this view is on the screen. */
  View: ComponentType<PoseCameraProps>;
}
