import { useCallback, useEffect, useRef } from 'react';
import { BackgroundTimerService, type TimerId } from '@/platform/backgroundTimer';

/**
 * Ticks once a second while not paused, the first time after a second, and calls the latest `onTick`. It also
 * ticks in the background: pause it there (`useForeground`). Returns what stops it.
 */
export function useSecondsTimer(paused: boolean, onTick: () => void): () => void {
  const latestTick = useRef(onTick);
  useEffect(() => {
    latestTick.current = onTick;
  }, [onTick]);

  const timer = useRef<TimerId>(undefined);
  /** Counts the starts and stops, so that a timer whose id arrives late knows that it is no longer wanted. */
  const turn = useRef(0);

  const clear = useCallback(() => {
    turn.current += 1;
    if (timer.current !== undefined) BackgroundTimerService.clearTimer(timer.current);
    timer.current = undefined;
  }, []);

  useEffect(() => {
    if (paused) return undefined;
    const ownTurn = turn.current;
    const tick = () => {
      if (ownTurn === turn.current) latestTick.current();
    };
    BackgroundTimerService.registerRepeatingTimer(1000, tick).then((id) => {
      if (ownTurn === turn.current) timer.current = id;
      else BackgroundTimerService.clearTimer(id);
    });
    return clear;
  }, [paused, clear]);

  return clear;
}
