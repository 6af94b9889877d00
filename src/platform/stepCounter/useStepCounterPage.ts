import { useEffect, useState } from 'react';
import type { PoseCameraProps } from '../poseCamera.types';
import { readReport, type StepCounterOrder } from './messages';

/**
 * Sends the page its orders as soon as it listens. Returns the function to call with each message of the page. `send`
 * must be the same function at each drawing.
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
