import { useEffect, useState } from 'react';

/** Milliseconds within which an owner takes over what was typed, if it does. */
const ANSWER_TIME = 250;

/**
 * What a field shows: the typed text until its owner has answered it with a new value, then that value. An owner that
 * needs a moment costs no letter so, and one that refuses a text or makes another one of it still has the last word.
 */
export function useTypedText(value: string, onChangeText?: (text: string) => void) {
  /** What was reported and not yet answered, oldest first. */
  const [reports, setReports] = useState<readonly string[]>([]);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    // The answer to an earlier text leaves the later ones standing; a text of the owner's own does not.
    setReports(reports.includes(value) ? reports.slice(reports.indexOf(value) + 1) : []);
  }

  useEffect(() => {
    if (reports.length === 0) return;
    const timer = setTimeout(() => setReports([]), ANSWER_TIME);
    return () => clearTimeout(timer);
  }, [reports]);

  const report = (text: string) => {
    setReports((earlier) => [...earlier, text]);
    onChangeText?.(text);
  };
  return [reports.at(-1) ?? value, report] as const;
}
