export const streakGame = {
  streaksGame: 'Jeu des séries',
  nextDrawIn: 'Prochain tirage au sort dans :',
  chanceToWin: 'À gagner :',
  learnMore: 'En savoir plus',
};
