export const nps = {
  doYouLikeTarvo: '¿Te gusta Tarvo?',
};
