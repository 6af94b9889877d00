export const streakGame = {
  streaksGame: 'Partida de rachas',
  nextDrawIn: 'Próximo sorteo en',
  chanceToWin: 'Oportunidad de ganar',
  learnMore: 'Más información',
};
