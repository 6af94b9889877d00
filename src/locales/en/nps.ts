export const nps = {
  doYouLikeTarvo: 'Do you like Tarvo?',
} as const;
