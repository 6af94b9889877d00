export const inbox = {
  youAreAllCaughtUp: '¡Estás al día!',
  checkBackLater: 'Vuelve más tarde para conocer\nlas promociones y recomendaciones',
};
