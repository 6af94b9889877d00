export const streakGame = {
  streaksGame: 'Juego de rachas',
  nextDrawIn: 'Próximo sorteo en',
  chanceToWin: 'Oportunidad de ganar',
  learnMore: 'Más información',
};
