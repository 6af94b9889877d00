export const streakGame = {
  streaksGame: 'Laufserien-Spiel',
  nextDrawIn: 'Nächste Auslosung in',
  chanceToWin: 'Gewinnmöglichkeit',
  learnMore: 'Mehr erfahren',
};
