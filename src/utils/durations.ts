import { type TextKey, t } from '@/locales';
import { extractRemainder } from './numbers';

export interface TimeParts {
  hrs: number;
  mins: number;
  secs: number;
}

export function getTimePartsFromSeconds(seconds: number): TimeParts {
  // Rounded first. Otherwise 59.6 seconds would be shown as "00:60".
  const total = Math.round(seconds);
  const hrs = extractRemainder(total, 3600);
  const mins = extractRemainder(total - hrs * 3600, 60);
  return { hrs, mins, secs: total - hrs * 3600 - mins * 60 };
}

export const padTime = (value: number | string) => `0${value}`.slice(-2);

/** 01:05, or 01:02:05 from an hour on. */
export function getTimeFromSeconds(seconds: number, forceHours = false): string {
  const { hrs, mins, secs } = getTimePartsFromSeconds(seconds);
  const reading = `${padTime(mins)}:${padTime(secs)}`;
  if (hrs === 0 && !forceHours) return reading;
  return `${hrs < 100 ? padTime(hrs) : hrs}:${reading}`;
}

/** 1 h 5 min */
export function formatDurationFromSeconds(seconds = 0): string {
  const { hrs, mins, secs } = getTimePartsFromSeconds(seconds);
  const parts: [number, TextKey][] = [
    [hrs, 'units:hoursShort'],
    [mins, 'units:minutesShort'],
    [secs, 'units:secondsShort'],
  ];
  return parts
    .filter(([amount]) => amount !== 0)
    .map(([amount, unit]) => `${amount} ${t(unit)}`)
    .join(' ');
}

/** 3 minutes */
export function formatMinutesFromSeconds(seconds: number): string {
  const minutes = Math.round(seconds / 60);
  return `${minutes} ${t(minutes > 1 ? 'units:minutes' : 'units:minute')}`;
}
