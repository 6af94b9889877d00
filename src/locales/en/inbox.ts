export const inbox = {
  youAreAllCaughtUp: 'You’re all caught up!',
  checkBackLater: 'Check back later for promotions\nand recommendations',
  unread: 'Unread',
} as const;
