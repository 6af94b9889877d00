export const nps = {
  doYouLikeTarvo: 'Gefällt dir Tarvo?',
};
