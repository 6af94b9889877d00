export const deleteAccount = {
  deleteAccount: 'Elimina account',
  weWillMissYou: 'Ci mancherai',
  tellUsYourExperience:
    "Ti piacerebbe dirci qualcosa di più sulla tua esperienza con noi? Cosa ti ha spinto ad eliminare l'account?",
  qualityNoSatisfy: 'La qualità del prodotto non mi soddisfa',
  appIsNotExpected: "L'app non è come mi aspettavo",
  technicalIssues: 'Problemi tecnici',
  other: 'Altro',
  continue: 'Continua',
  deleteYourAccount: 'Cancella il mio account',
  informationWillBeDeleted:
    'Il tuo profilo e le informazioni del tuo account verranno eliminati. Non ci sarà modo di ripristinare il tuo account.',
  byDeleting: 'Eliminando il tuo account:',
  willLoseAccess: "Perderai l'accesso completo ai tuoi piani di corsa e pasti.",
  areYouSureToDelete: 'Sei sicuro di voler cancellare il tuo account?',
  keepAccount: 'Conserva account',
  accountDeleted: 'Account eliminato',
  thankYouForUsing:
    'Ci dispiace vederti andare via. Grazie per aver usato il nostro prodotto, speriamo di rivederti presto!',
  done: 'Fatto',
};
