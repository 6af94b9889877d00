/** Speeds in km/h, and how many times the energy of rest they take. */
const efforts: readonly (readonly [speed: number, met: number])[] = [
  [6.4, 6],
  [8, 8.3],
  [8.4, 9],
  [9.7, 9.8],
  [10.8, 10.5],
  [11.3, 11],
  [12.1, 11.5],
  [12.9, 11.8],
  [13.8, 12.3],
  [14.5, 12.8],
  [16.1, 14.5],
  [17.7, 16],
  [19.3, 19],
  [20.9, 19.8],
  [22.5, 23],
];
const most = 23;

/**
 * How many times the energy of resting a speed in km/h takes. The value lies on the line through the next two entries
 * of the table, not through the entries on both sides of the speed. So running a little faster can take a little less.
 * This stays, because saved runs were estimated in the same way, and people compare new ones with them.
 */
export function calculateMET(speed?: number): number {
  if (!speed) return 0;
  const next = speed < 8 ? 0 : efforts.findIndex(([limit]) => speed < limit);
  const [from, to] = [efforts[next], efforts[next + 1]];
  if (!from || !to) return most;
  const slope = (to[1] - from[1]) / (to[0] - from[0]);
  return Math.max(from[1] + (speed - from[0]) * slope, 0);
}

/** Whole kilocalories for seconds at a speed in metres per second; the weight is in kilograms. */
export function getTotalCaloriesBurned(seconds?: number, speed?: number, weight?: number): number {
  if (!seconds || !speed || !weight) return 0;
  return Math.ceil(((seconds / 60) * calculateMET(speed * 3.6) * 3.5 * weight) / 200);
}
