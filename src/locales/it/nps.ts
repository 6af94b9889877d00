export const nps = {
  doYouLikeTarvo: 'Ti piace Tarvo?',
};
