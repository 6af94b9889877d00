import { useEffect, useState } from 'react';

/** Milliseconds. If the owner of the field hasn't taken over a typed text by then, it doesn't want it. */
const answerTime = 250;

/**
 * Returns the text that a field shows. What somebody types is shown at once, until the owner of the field answers with
 * a new value. So no letter gets lost if the owner needs a moment, and the owner can still refuse or change the text.
 */
export function useTypedText(value: string, onChangeText?: (text: string) => void) {
  /** The typed texts that the owner hasn't answered yet, oldest first. */
  const [reports, setReports] = useState<readonly string[]>([]);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    // If the owner has taken over one of the typed texts, those after it still wait for their answer. If it has set a
    // text of its own, none of them counts any more.
    setReports(reports.includes(value) ? reports.slice(reports.indexOf(value) + 1) : []);
  }

  useEffect(() => {
    if (reports.length === 0) return;
    const timer = setTimeout(() => setReports([]), answerTime);
    return () => clearTimeout(timer);
  }, [reports]);

  const report = (text: string) => {
    setReports((earlier) => [...earlier, text]);
    onChangeText?.(text);
  };
  return [reports.at(-1) ?? value, report] as const;
}
