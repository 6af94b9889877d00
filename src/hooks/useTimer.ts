import { useEffect, useState } from 'react';
import { useLatestCallback } from './useLatestCallback';
import { useSecondsTimer } from './useSecondsTimer';

/**
 * Counts the seconds down while not paused and calls `onEnd` once. Returns the seconds left, and a function that stops
 * it.
 */
export function useTimer(
  paused: boolean,
  seconds: number,
  onEnd: () => void,
): [secondsLeft: number, clear: () => void] {
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  const isOver = secondsLeft <= 0;
  // Several late ticks can come at once. They must not count below 0.
  const clear = useSecondsTimer(paused || isOver, () => setSecondsLeft((left) => Math.max(0, left - 1)));

  const end = useLatestCallback(onEnd);
  useEffect(() => {
    if (isOver) end();
  }, [isOver, end]);

  return [secondsLeft, clear];
}
