import { useCallback, useEffect, useRef } from 'react';
import { BackgroundTimerService, type TimerId } from '@/platform/backgroundTimer';
import { useLatestCallback } from './useLatestCallback';

/**
 * Calls the latest `onTick` once a second while not paused, the first time after a second. It also does so in the
 * background: pause it there (`useForeground`). Returns a function that stops it.
 */
export function useSecondsTimer(paused: boolean, onTick: () => void): () => void {
  const tick = useLatestCallback(onTick);
  const timer = useRef<TimerId>(undefined);
  const clear = useCallback(() => {
    if (timer.current !== undefined) BackgroundTimerService.clearTimer(timer.current);
    timer.current = undefined;
  }, []);

  useEffect(() => {
    if (paused) return undefined;
    timer.current = BackgroundTimerService.registerRepeatingTimer(1000, tick);
    return clear;
  }, [paused, tick, clear]);

  return clear;
}
