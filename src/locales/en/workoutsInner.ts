export const workoutsInner = {
  outdoor: 'Outdoor',
  indoor: 'Indoor',
  gotIt: 'Got it',
  quickTipBefore: 'Quick tip before you start',
  youCanJump: 'You can jump to the preferred exercise with a long tap.',
  theseActionsWillNot: 'These actions will not make any impact on your data.',
} as const;
