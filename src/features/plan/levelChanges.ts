/** Levels to go up or down after the first run, by its effort from 1 to 10. */
export function getLevelChangeFromEffort(effort?: number): number {
  if (effort === undefined || effort > 10) return 0;
  if (effort === 1) return 2;
  if (effort < 4) return 1;
  if (effort < 7) return 0;
  return effort < 10 ? -1 : -2;
}

/** Levels to go up or down after the body assessment, which people can do instead of the first run. */
export function getLevelChangeFromStepsPerMin(stepsPerMinute: number): number {
  if (stepsPerMinute < 100) return -2;
  if (stepsPerMinute < 150) return -1;
  return stepsPerMinute < 200 ? 1 : 2;
}
