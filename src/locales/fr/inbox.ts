export const inbox = {
  youAreAllCaughtUp: 'Vous avez tout rattrapé !',
  checkBackLater: 'Revenez plus tard pour voir les promotions\net les recommandations',
  unread: 'Non lu',
};
