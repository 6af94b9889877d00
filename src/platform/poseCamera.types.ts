import type { ComponentType } from 'react';
import type { StepCounterOrder, StepCounterReport } from './stepCounter/messages';

export interface PoseCameraProps extends StepCounterOrder {
  /** Has to stay the same from drawing to drawing. */
  onReport: (report: StepCounterReport) => void;
}

export interface PoseCamera {
  /** Loads what takes long. If it fails, the view will say so. */
  prepare: () => Promise<void>;
  cleanUp: () => Promise<void>;
  /** Shows the front camera's picture as a mirror does. The camera is on while this is there. */
  View: ComponentType<PoseCameraProps>;
}
