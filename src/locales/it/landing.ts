export const landing = {
  theEasiestToFollowRunningPlan:
    'Il piano di corsa per dimagrire più facile da seguire. Scopri una nuova versione di te.',
  whatsYourEmail: 'Qual è la tua email?',
  havingTrouble: 'Hai problemi di accesso?',
  support: 'Contatta il supporto',
  trouble: 'Problemi di accesso',
  areAnswersYours: 'Non conosciamo ancora questo indirizzo. Le risposte su questo telefono sono tue?',
  useThisAddress: 'Sì, usa questo indirizzo',
  imSomebodyElse: "No, sono un'altra persona",
};
