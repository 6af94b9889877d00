export const inbox = {
  youAreAllCaughtUp: 'Sei aggiornato!',
  checkBackLater: 'Ricontrolla più tardi per le promozioni\ne i consigli',
  unread: 'Non letto',
};
