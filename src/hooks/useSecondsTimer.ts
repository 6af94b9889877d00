import { useCallback, useEffect, useRef } from 'react';
import { BackgroundTimerService, type TimerId } from '@/platform/backgroundTimer';
import { useLatestCallback } from './useLatestCallback';

/**
 * Ticks once a second while not paused, the first time after a second, and calls the latest `onTick`. It also
 * ticks in the background: pause it there (`useForeground`). Returns what stops it.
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
