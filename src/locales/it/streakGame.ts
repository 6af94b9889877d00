export const streakGame = {
  streaksGame: 'Gioco delle serie',
  nextDrawIn: 'Prossimo sorteggio tra',
  chanceToWin: 'Premi in palio',
  learnMore: 'Scopri di più',
};
