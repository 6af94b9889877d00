export const streakGame = {
  streaksGame: 'Streaks Game',
  nextDrawIn: 'Next draw in',
  chanceToWin: 'Chance to win',
  learnMore: 'Learn more',
} as const;
