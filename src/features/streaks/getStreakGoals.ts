/**
 * The goals that somebody can choose from, in runs, and the one that is `offered` first. All of them are higher than
 * what the streak has already reached.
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
