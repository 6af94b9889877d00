export const inbox = {
  youAreAllCaughtUp: 'Du bist auf dem neuesten Stand!',
  checkBackLater: 'Komm später nochmal vorbei, um Werbeaktionen\nund Empfehlungen zu bekommen',
  unread: 'Ungelesen',
};
