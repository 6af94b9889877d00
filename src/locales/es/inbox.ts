export const inbox = {
  youAreAllCaughtUp: '¡Estás al día!',
  checkBackLater: 'Vuelve más tarde para conocer las promociones y recomendaciones',
  unread: 'No leído',
};
