export const nps = {
  doYouLikeTarvo: 'Vous aimez Tarvo ?',
};
