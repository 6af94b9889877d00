export const workoutsInner = {
  outdoor: 'Outdoor',
  indoor: 'Indoor',
  gotIt: 'Verstanden',
  quickTipBefore: 'Ein kleiner Tipp, bevor du loslegst',
  youCanJump: 'Halte eine Übung gedrückt, um direkt zu ihr zu springen.',
  theseActionsWillNot: 'Keine Sorge, diese Aktionen haben keinen Einfluss auf deinen Plan.',
};
