import { now } from '@zuroruride/ru-duzav/time';
import { addDays, startOfDay } from 'date-fns';
import { useEffect, useState } from 'react';
import { createDayTag } from '@/utils/dates';
import { useAppFocus } from './useAppFocus';

/**
 * Milliseconds after midnight. A timer can ring a little early, and right at midnight that would still be yesterday. And
 * each phone takes a moment of its own in the first minute: with the new day, all of them ask the server for its plan.
 */
const margin = 1000 + Math.random() * 58_000;

/** The day on the calendar, "2024-03-05". A screen that is open at midnight is drawn again with the new one. */
export function useToday() {
  const [today, setToday] = useState(createDayTag);
  useAppFocus(() => setToday(createDayTag()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day has a midnight of its own.
  useEffect(() => {
    const night = startOfDay(addDays(now(), 1)).getTime() - now().getTime();
    const timer = setTimeout(() => setToday(createDayTag()), night + margin);
    return () => clearTimeout(timer);
  }, [today]);
  return today;
}
