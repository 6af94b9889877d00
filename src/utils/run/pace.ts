import { UnitSystems } from '@/constants/units';
import { getTimePartsFromSeconds, padTime } from '@/utils/durations';

/** Metres a second below which nobody is walking, let alone running. */
const standstill = 0.1111;

/** The time for a kilometre or a mile at a speed in metres per second. */
export function getPaceMinsSecs(speed: number | undefined, unitSystem: UnitSystems | undefined) {
  const distance = unitSystem === UnitSystems.IMPERIAL ? 1609.344 : 1000;
  return getTimePartsFromSeconds(speed ? distance / speed : 0);
}

/** The same as "6:40", or "--" for somebody who stands still. */
export function calculatePace(speed: number | undefined, unitSystem: UnitSystems | undefined): string {
  if (!speed || !(speed > standstill)) return '--';
  const { hrs, mins, secs } = getPaceMinsSecs(speed, unitSystem);
  if (!hrs && !mins && !secs) return '--';
  return `${hrs * 60 + mins}:${padTime(secs)}`;
}
