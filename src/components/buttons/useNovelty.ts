import { useEffect, useState } from 'react';
import { DOUBLE_PRESS_MS } from './withVibration';

/**
 * True for a moment after `shown` has appeared, or after the component has. A press in that time was meant for what was
 * there before: it is the second half of a double press.
 */
export function useNovelty(shown: unknown = true, milliseconds = DOUBLE_PRESS_MS) {
  const [known, setKnown] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(() => setKnown(shown), milliseconds);
    return () => clearTimeout(timer);
  }, [shown, milliseconds]);
  return known !== shown;
}
