import { useEffect, useState } from 'react';
import { DOUBLE_PRESS_MS } from './withVibration';

/**
 * True for a moment after something has appeared. A press in that time was meant for what was there before: it is the
 * second half of a double press. Without `shown`, the whole component has appeared.
 */
export function useNovelty(shown: unknown = true, milliseconds = DOUBLE_PRESS_MS) {
  const [known, setKnown] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(() => setKnown(shown), milliseconds);
    return () => clearTimeout(timer);
  }, [shown, milliseconds]);
  return known !== shown;
}
