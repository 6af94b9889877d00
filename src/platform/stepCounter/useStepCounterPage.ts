import { useEffect, useState } from 'react';
import type { PoseCameraProps } from '../poseCamera.types';
import { readReport, type StepCounterOrder } from './messages';

/**
 * Tells the page what to do, from the moment at which it listens. Returns what takes its messages. `send` has to stay
 * the same from drawing to drawing.
 */
export function useStepCounterPage(
  { mode, isCounting, onReport }: PoseCameraProps,
  send: (order: string) => void,
) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    if (isReady) send(JSON.stringify({ mode, isCounting } satisfies StepCounterOrder));
  }, [isReady, mode, isCounting, send]);

  return (message: unknown) => {
    const report = readReport(message);
    if (report?.type === 'ready') setIsReady(true);
    else if (report) onReport(report);
  };
}
