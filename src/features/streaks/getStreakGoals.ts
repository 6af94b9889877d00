/**
 * What somebody can run for next, in runs, and which of it is offered first. What the streak has reached already is no
 * goal any more, so the steps begin above it.
 */
export function getStreakGoals(workoutsPerWeek: number, goal = 0, currentStreak = 0) {
  // Somebody whose plan holds no workout can run all the same.
  const step = 2 * Math.max(workoutsPerWeek, 1);
  let reached = goal;
  while (reached + step <= currentStreak) reached += step;
  const offered = reached + step;
  const options = [offered - 2, offered, offered + step, offered + 2 * step - 2, offered + 3 * step];
  return { offered, options: [...new Set(options)].filter((option) => option > currentStreak) };
}
