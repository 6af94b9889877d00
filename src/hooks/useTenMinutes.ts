import { useEffect, useState } from 'react';

const tenMinutes = 10 * 60_000;

/**
 * True while `isOn`, but for ten minutes at most. For whatever keeps the screen on: a phone that somebody has forgotten
 * has to lock itself. The time begins anew when `sign` changes, which tells that somebody is still there.
 */
export function useTenMinutes(isOn: boolean, sign?: unknown) {
  const [isOver, setOver] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each sign of life gives another ten minutes.
  useEffect(() => {
    if (!isOn) return;
    setOver(false);
    const timer = setTimeout(() => setOver(true), tenMinutes);
    return () => clearTimeout(timer);
  }, [isOn, sign]);
  return isOn && !isOver;
}
