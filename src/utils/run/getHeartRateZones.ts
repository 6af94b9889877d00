import { ageToHZMatrix } from '@/constants/heartRate';

const limits = Object.keys(ageToHZMatrix).map(Number);
const youngest = 20;

/** The upper bounds of the five zones. An age that nobody has is taken for that of the youngest. */
export function getHeartRateZones(age: number): number[] {
  const limit = age < 0 ? youngest : (limits.find((below) => age < below) ?? youngest);
  return [...(ageToHZMatrix[limit] ?? [])];
}

/** "< 110", "110 - 148" and so on. */
export const getFormattedHeartRateZones = (zones: readonly number[]) =>
  zones.map((bound, zone) => (zone === 0 ? `< ${bound}` : `${zones[zone - 1]} - ${bound}`));
